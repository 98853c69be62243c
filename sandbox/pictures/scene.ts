/*
 * Holds what the drawing functions of one picture share, its dice, room, hour and colours, and
 * lists the wall and wood colours to pick from.
 */
import type { Dice, Hour } from './paint.ts'
import type { Space } from './space.ts'

export type Scene = { random: Dice; room: Space; hour: Hour; wood: string; wall: string; cloth: string; second: string }

export const walls = [
  '#f3ead9',
  '#e9eef0',
  '#f6dfcf',
  '#dde8dc',
  '#d8e4ee',
  '#f5e3e3',
  '#f7f3ea',
  '#e6dff0',
  '#cfe0dd',
  '#f2d9a8',
  '#c8d3c0',
  '#f0c9b4',
] as const
export const woods = ['#b98a5e', '#d9b48a', '#8b5e44', '#e9dcc8', '#a8754f', '#f1efec', '#6f5140'] as const
