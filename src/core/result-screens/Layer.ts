/** The shapes of one colour. */
export interface Layer {
  path: string
  fill: string
}
