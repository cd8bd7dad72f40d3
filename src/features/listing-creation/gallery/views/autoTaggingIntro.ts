import { clip, type Piece, type Point } from '@vimble/animation/clip'

const [width, height]: Point = [320, 200]
const END = 120

type PieceStyle = Pick<Piece, 'shape' | 'size' | 'color' | 'radius'>

/** Creates a shape that appears with a small bounce at the animation frame `from`. */
const piece = (style: PieceStyle, x: number, y: number, from = 0): Piece => ({
  ...style,
  start: from,
  end: END,
  place: [[0, [x, y, 0]]],
  ...(from > 0 && {
    scale: [
      [from, [40, 40, 100]],
      [from + 8, [110, 110, 100]],
      [from + 14, [100, 100, 100]]
    ]
  }),
  opacity: [
    [from, [from > 0 ? 0 : 100]],
    [from + 6, [100]]
  ]
})
const paper = (size: Point, color: string, radius = 4): PieceStyle => ({ shape: 'paper', size, color, radius })
const disc = (side: number, color: string): PieceStyle => ({ shape: 'disc', size: [side, side], color })

/** Draws a photo of a room, with a caption. Shapes that come first in the list are on top. */
const photo = (y: number, wall: string, sofa: string, from: number): Piece[] => [
  piece(disc(8, '#FFFFFF'), 122, y + 21, from + 4),
  piece(paper([34, 4], '#FFFFFF', 2), 147, y + 21, from + 4),
  piece(paper([62, 16], '#1E8E4E', 8), 143, y + 21, from),
  piece(paper([44, 14], sofa, 5), 168, y + 6),
  piece(paper([30, 20], '#FFFFFF', 2), 160, y - 14),
  piece(paper([96, 64], wall, 6), 160, y)
]

const phone = (camera: Piece) =>
  clip(
    [width, height],
    [0, END],
    [
      camera,
      ...photo(62, '#A9DCF5', '#0F858A', 24),
      ...photo(134, '#FFD9B8', '#B5651D', 50),
      piece(paper([110, 188], '#F4F5F7', 12), 160, 100),
      piece(paper([120, 198], '#1B2023', 16), 160, 100)
    ]
  )

/** Animation of a phone on which photos are captioned one after the other. */
export const AutoTaggingIntroAnimationIos = phone(piece(paper([30, 8], '#1B2023', 4), 160, 15))
export const AutoTaggingIntroAnimationAndroid = phone(piece(disc(8, '#1B2023'), 160, 15))
