export interface RoundPhoto {
  /** URI of a local photo. */
  uri: string
  /** Width and height of the resulting file, in pixels. */
  size: number
  /** Ring over the outermost pixels of the circle. `width` is in pixels. */
  ring?: { colour: string; width: number }
  /** SVG markup that is drawn over the whole square. */
  overlaySvg?: string
}
