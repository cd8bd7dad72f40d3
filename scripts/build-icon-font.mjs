// Builds the icon font of each flavour from its drawings: `npm run icons`. Drawings are SVGs of 24 by 24 with paths
// only. White parts are cut out of the glyph.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import svg2ttf from 'svg2ttf'

const grid = 24
const emSize = 1200
const firstCode = 0xe900

const require = createRequire(import.meta.url)
const pathKit = await require('pathkit-wasm/bin/pathkit.js')({
  wasmBinary: readFileSync(require.resolve('pathkit-wasm/bin/pathkit.wasm'))
})

const attributesOf = tag => Object.fromEntries(Array.from(tag.matchAll(/([\w-]+)="([^"]*)"/g), ([, ...pair]) => pair))

/** Returns the outline of everything black in a drawing, including strokes. */
function outline(file) {
  const [root, ...tags] = readFileSync(file, 'utf8').match(/<\w[^>]*>/g)
  const common = attributesOf(root)
  if (common.viewBox !== `0 0 ${grid} ${grid}`)
    throw new Error(`${file}: the drawing is not on the ${grid} by ${grid} grid`)
  const glyph = pathKit.NewPath()
  for (const tag of tags) {
    if (!tag.startsWith('<path')) throw new Error(`${file}: ${tag} is not a path`)
    const { d, fill, stroke, 'stroke-width': width } = { ...common, ...attributesOf(tag) }
    const add = (shape, colour) => glyph.op(shape, colour === '#fff' ? pathKit.PathOp.DIFFERENCE : pathKit.PathOp.UNION)
    if (fill !== 'none') add(pathKit.FromSVGString(d), fill)
    if (stroke !== 'none') {
      const pen = { width: Number(width), cap: pathKit.StrokeCap.ROUND, join: pathKit.StrokeJoin.ROUND }
      add(pathKit.FromSVGString(d).stroke(pen).simplify(), stroke)
    }
  }
  const scale = emSize / grid
  return contours(glyph.transform(scale, 0, 0, 0, -scale, emSize, 0, 0, 1).toCmds())
}

/** Splits an outline into contours, each a list of its points with the curves that lead to them. */
function contours(commands) {
  const list = []
  for (const [verb, ...numbers] of commands) {
    if (verb === pathKit.CLOSE_VERB) continue
    if (verb === pathKit.MOVE_VERB) list.push([])
    const points = []
    for (let i = 0; i + 1 < numbers.length; i += 2) points.push([numbers[i], numbers[i + 1]])
    const contour = list.at(-1)
    if (verb === pathKit.CONIC_VERB) contour.push(...quadratics(contour.at(-1).at(-1), ...points, numbers[4]))
    else contour.push(points)
  }
  return list.filter(contour => contour.length > 2)
}

/** Converts an arc to two quadratic curves, because fonts don't support arcs. */
function quadratics(start, control, end, weight) {
  const mix = (...parts) => [0, 1].map(axis => parts.reduce((sum, [point, share]) => sum + point[axis] * share, 0))
  const share = 1 / (1 + weight)
  const first = mix([start, share], [control, weight * share])
  const second = mix([control, weight * share], [end, share])
  return [
    [first, mix([first, 0.5], [second, 0.5])],
    [second, end]
  ]
}

const corners = contour => contour.map(points => points.at(-1))

function area(contour) {
  const points = corners(contour)
  return points.reduce((sum, [x, y], i) => {
    const [nextX, nextY] = points[(i + 1) % points.length]
    return sum + (x * nextY - nextX * y) / 2
  }, 0)
}

function holds(contour, [x, y]) {
  const points = corners(contour)
  let inside = false
  points.forEach(([ax, ay], i) => {
    const [bx, by] = points.at(i - 1)
    if (ay > y !== by > y && x < ((bx - ax) * (y - ay)) / (by - ay) + ax) inside = !inside
  })
  return inside
}

function reversed(contour) {
  const points = contour.flat()
  const lengths = contour.slice(1).map(each => each.length)
  points.reverse()
  const result = [[points.shift()]]
  for (const length of lengths.reverse()) result.push(points.splice(0, length))
  return result
}

/** Returns a glyph's path. Fonts fill by direction, so a hole has to run the opposite way to the contour around it. */
function pathData(all) {
  const letters = { 1: 'L', 2: 'Q', 3: 'C' }
  return all
    .map(contour => {
      const depth = all.filter(other => other !== contour && holds(other, corners(contour)[0])).length
      const [[start], ...rest] = area(contour) > 0 === (depth % 2 === 1) ? contour : reversed(contour)
      const round = point => point.map(Math.round).join(' ')
      return `M${round(start)}${rest.map(points => letters[points.length] + points.map(round).join(' ')).join('')}Z`
    })
    .join('')
}

/** Writes the font and its metadata. `glyphOf` returns the glyph name for the name of a drawing. */
function buildFont({ folder, family, glyphOf = name => name }) {
  const icons = readdirSync(`${folder}/drawings`)
    .sort()
    .map((file, index) => {
      const name = file.replace('.svg', '')
      return { file: `${folder}/drawings/${file}`, name, glyph: glyphOf(name), code: firstCode + index }
    })
  const glyphs = icons.map(
    ({ file, glyph, code }) => `<glyph glyph-name="${glyph}" unicode="&#${code};" d="${pathData(outline(file))}"/>`
  )
  const font = svg2ttf(
    `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="${family}" horiz-adv-x="${emSize}">
    <font-face font-family="${family}" units-per-em="${emSize}" ascent="${emSize}" descent="0"/>
    <missing-glyph horiz-adv-x="${emSize}"/>${glyphs.join('')}</font></defs></svg>`,
    { ts: 0, version: '1.0', description: 'Icons of Dorvelle', url: '' }
  )
  writeFileSync(`${folder}/${family}.ttf`, font.buffer)

  const entries = icons.map(({ glyph, code }) => `    { "properties": { "name": "${glyph}", "code": ${code} } }`)
  const preferences = `{ "fontPref": { "metadata": { "fontFamily": "${family}" } } }`
  writeFileSync(
    `${folder}/selection.json`,
    `{\n  "IcoMoonType": "selection",\n  "icons": [\n${entries.join(',\n')}\n  ],\n  "preferences": ${preferences}\n}\n`
  )
  console.log(`${family}: ${icons.length} glyphs, ${font.buffer.length} bytes`)
  return icons
}

const kelvaro = buildFont({
  folder: 'src/apps/kvo/kit/icons',
  family: 'IconDorvelle',
  glyphOf: name => `kvo-${name.replace(/^Kvo/, '').replace(/\B([A-Z]|\d+)/g, '-$1')}`.toLowerCase()
})
writeFileSync(
  'src/apps/kvo/kit/icons/Icons.ts',
  `// Generated from SVG files by \`npm run icons\`.

/** Glyphs of the icon font, by the names that screens use. */
export const Icons = {
${kelvaro.map(({ name, glyph }) => `  ${name}: '${glyph}'`).join(',\n')}
} as const
`
)

const sembrio = buildFont({ folder: 'src/apps/sbo/kit/icons', family: 'IconSembrio' })
writeFileSync(
  'src/apps/sbo/kit/icons/GlyphName.ts',
  `// Generated from SVG files by \`npm run icons\`.

export type GlyphName =
${sembrio.map(({ glyph }) => `  | '${glyph}'`).join('\n')}
`
)
