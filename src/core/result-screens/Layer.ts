/** All shapes of an illustration that have the same colour. */
export interface Layer {
  path: string
  fill: string
}
