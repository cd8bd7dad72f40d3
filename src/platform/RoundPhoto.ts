export interface RoundPhoto {
  /** Address of a local picture. */
  uri: string
  /** Width and height of the file, in pixels. */
  size: number
  /** Covers the outermost pixels of the circle. */
  ring?: { colour: string; width: number }
  /** SVG markup that is drawn over the whole square. */
  above?: string
}
