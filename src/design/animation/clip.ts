import type { AnimationObject } from 'lottie-react-native'

export type Point = [number, number]
type Frames = [frame: number, value: number[]][]

const still = (value: number | number[]) => ({ a: 0, k: value })

/** Creates an animated Lottie property from keyframes, with easing between them. */
const moving = (frames: Frames) => ({
  a: 1,
  k: frames.map(([t, s]) => ({ t, s, i: { x: [0.4], y: [1] }, o: { x: [0.2], y: [0.2] } }))
})

export interface Piece {
  shape: 'disc' | 'paper'
  size: Point
  /** Corner radius of the shape "paper", which is a rectangle. Discs ignore it. */
  radius?: number
  color: string
  start: number
  end: number
  place: Frames
  /** Scale in percent. */
  scale?: Frames
  opacity: Frames
  /** Rotation in degrees. */
  turn?: Frames
}

const channels = (color: string) => [1, 3, 5].map(from => Number.parseInt(color.slice(from, from + 2), 16) / 255)

const layer = ({ shape, size, radius = 1, color, start, end, place, scale, opacity, turn }: Piece, index: number) => ({
  ty: 4,
  ind: index + 1,
  ip: start,
  op: end,
  st: 0,
  ks: {
    a: still([0, 0, 0]),
    p: place.length > 1 ? moving(place) : still(place[0]![1]),
    s: scale ? moving(scale) : still([100, 100, 100]),
    r: turn ? moving(turn) : still(0),
    o: moving(opacity)
  },
  shapes: [
    shape === 'disc'
      ? { ty: 'el', p: still([0, 0]), s: still(size) }
      : { ty: 'rc', p: still([0, 0]), s: still(size), r: still(radius) },
    { ty: 'fl', c: still([...channels(color), 1]), o: still(100) }
  ]
})

/** Creates a Lottie clip with 30 frames per second. */
export const clip = ([w, h]: Point, [ip, op]: Point, pieces: Piece[]): AnimationObject => ({
  v: '5.7.0',
  fr: 30,
  ip,
  op,
  w,
  h,
  assets: [],
  layers: pieces.map(layer)
})
