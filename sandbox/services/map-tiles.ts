import { crc32, deflateSync } from 'node:zlib'
import { createPublicService } from '../service'

export const mapTiles = createPublicService()

const size = 256
const colors = {
  ground: [240, 238, 232],
  park: [200, 224, 192],
  block: [228, 224, 216],
  road: [255, 255, 255]
} as const
const palette = Object.values(colors)
const indexOf = (name: keyof typeof colors) => Object.keys(colors).indexOf(name)

/** Returns a tile of an endless imaginary town. The tiles are PNGs, because phones can't show SVGs as map tiles. */
mapTiles.get('/:z/:x/:file{[0-9]+\\.png}', c => {
  const [zoom, x, y] = [c.req.param('z'), c.req.param('x'), c.req.param('file')].map(text => Number.parseInt(text, 10))
  if (![zoom, x, y].every(Number.isFinite)) return c.notFound()
  return c.body(png(drawTile(zoom!, x!, y!)), 200, {
    'content-type': 'image/png',
    'cache-control': 'public, max-age=86400'
  })
})

/** Returns the palette index of each pixel, row by row. */
function drawTile(zoom: number, tileX: number, tileY: number): Uint8Array {
  const points = new Uint8Array(size * size)
  for (let point = 0; point < points.length; point += 1) {
    const x = tileX * size + (point % size)
    const y = tileY * size + Math.floor(point / size)
    points[point] = indexOf(colorAt(zoom, x, y))
  }
  return points
}

function colorAt(zoom: number, x: number, y: number): keyof typeof colors {
  const across = y + 14 * Math.sin(x / 90)
  const down = x + 10 * Math.sin(y / 70)
  const [row, column] = [Math.floor(across / 72), Math.floor(down / 96)]
  const fromRow = across - row * 72
  const fromColumn = down - column * 96
  const isMain = (street: number) => street % 4 === 0
  if (fromRow < (isMain(row) ? 10 : 5) || fromColumn < (isMain(column) ? 10 : 5)) return 'road'
  const kind = Math.abs(Math.sin(row * 12.9898 + column * 78.233 + zoom) * 43758.5453) % 1
  if (kind < 0.18) return 'park'
  return fromRow > 18 && fromRow < 62 && fromColumn > 20 && fromColumn < 84 && kind > 0.4 ? 'block' : 'ground'
}

function png(points: Uint8Array): Uint8Array<ArrayBuffer> {
  const rows = Buffer.alloc((size + 1) * size)
  for (let row = 0; row < size; row += 1) rows.set(points.subarray(row * size, (row + 1) * size), row * (size + 1) + 1)
  const header = Buffer.alloc(13)
  header.writeUInt32BE(size, 0)
  header.writeUInt32BE(size, 4)
  // Eight bits per pixel, with a palette.
  header.set([8, 3], 8)
  const signature = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a])
  const colorBytes = Buffer.from(palette.flat())
  const chunks = [chunk('IHDR', header), chunk('PLTE', colorBytes), chunk('IDAT', deflateSync(rows)), chunk('IEND')]
  return new Uint8Array(Buffer.concat([signature, ...chunks]))
}

function chunk(type: string, data = Buffer.alloc(0)): Buffer {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data])
  const length = Buffer.alloc(4)
  length.writeUInt32BE(data.length)
  const check = Buffer.alloc(4)
  check.writeUInt32BE(crc32(body))
  return Buffer.concat([length, body, check])
}
