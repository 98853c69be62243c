/*
 * Carries a notification whose five values pass through unchecked in both directions.
 */
import { any, type Of, record } from './record'

export const AdminNotification = record({ title: any, content: any, role: any, type: any, referenceValue: any })
export interface AdminNotification extends Of<typeof AdminNotification> {}
