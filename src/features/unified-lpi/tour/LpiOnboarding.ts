const constant = (value: number | number[]) => ({ a: 0, k: value })
const ease = { i: { x: [0.3], y: [1] }, o: { x: [0.6], y: [0] } }

const length = 150
const ground = 140

const colours = { bar: [0.8, 0.9, 1, 1], line: [0, 0.44, 0.92, 1], axis: [0.85, 0.87, 0.89, 1] }

const transform = (more: object = {}) => ({
  p: constant([0, 0, 0]),
  a: constant([0, 0, 0]),
  s: constant([100, 100, 100]),
  r: constant(0),
  o: constant(100),
  ...more
})

const layer = (ks: object, shapes: object[]) => ({ ty: 4, ip: 0, op: length, st: 0, ks, shapes })

/** Creates a bar that grows from the axis, and disappears at the end of the animation. */
const bar = (height: number, index: number) => {
  const start = index * 6
  return layer(
    transform({
      p: constant([32 + index * 29, ground, 0]),
      s: {
        a: 1,
        k: [
          { t: start, s: [100, 0, 100], ...ease },
          { t: start + 24, s: [100, 100, 100], ...ease },
          { t: length - 20, s: [100, 100, 100], ...ease },
          { t: length - 1, s: [100, 0, 100] }
        ]
      }
    }),
    [
      { ty: 'rc', p: constant([0, -height / 2]), s: constant([18, height]), r: constant(4) },
      { ty: 'fl', c: constant(colours.bar), o: constant(100) }
    ]
  )
}

const heights = [34, 52, 44, 70, 62, 92, 112]
const points = heights.map((height, index) => [32 + index * 29, ground - height - 8])
// The animation player modifies these arrays, so don't share them.
const flat = () => points.map(() => [0, 0])

/** The trend line above the bars, drawn from left to right. */
const line = layer(transform(), [
  { ty: 'sh', ks: constant({ c: false, v: points, i: flat(), o: flat() } as never) },
  {
    ty: 'tm',
    s: constant(0),
    e: {
      a: 1,
      k: [
        { t: 30, s: [0], ...ease },
        { t: 84, s: [100], ...ease },
        { t: length - 20, s: [100], ...ease },
        { t: length - 1, s: [0] }
      ]
    },
    o: constant(0),
    m: 1
  },
  { ty: 'st', c: constant(colours.line), o: constant(100), w: constant(4), lc: 2, lj: 2 }
])

const axis = layer(transform(), [
  { ty: 'rc', p: constant([120, ground + 2]), s: constant([216, 3]), r: constant(1) },
  { ty: 'fl', c: constant(colours.axis), o: constant(100) }
])

/** Animation of a growing bar chart. It contains no words, so it works in every language. */
export const LpiOnboarding = {
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: length,
  w: 240,
  h: 160,
  assets: [],
  layers: [line, axis, ...heights.map(bar)]
}
