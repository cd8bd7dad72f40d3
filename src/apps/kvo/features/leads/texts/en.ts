import { model } from './en/model'

/** A file for each room. */
export const en = {
  ...model
}
