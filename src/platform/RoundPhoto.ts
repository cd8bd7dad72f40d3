export interface RoundPhoto {
  /** Of a local picture. */
  uri: string
  /** The side of the file's square, in pixels. */
  size: number
  /** Fills the outermost pixels of the circle. */
  ring?: { colour: string; width: number }
  /** An SVG drawing that lies over the whole square. */
  above?: string
}
