import { model } from './th/model'

/** A file for each room. */
export const th = {
  ...model
}
