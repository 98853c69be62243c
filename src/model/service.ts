import { date, int, list, type Of, readOnly, real, record, text } from './record'

export const Service = record({
  serviceName: text,
  serviceIcon: text,
  serviceUnit: text,
  typeUnit: int,
  oldQuantity: int,
  quantity: int,
  images: list(text),
  serviceCharge: real,
  note: text,
  id: readOnly(int),
  total: readOnly(real),
  userId: readOnly(int),
  createdAt: readOnly(date),
  updatedAt: readOnly(date),
})
export interface Service extends Of<typeof Service> {}

/** What a room, a contract or a bill charges for: copies of the host's services. */
export const charges = list({ ...Service, read: json => Service.copy(Service.read(json)) })
