import { readJson, readText } from './readBody'

const half = new TextEncoder().encode('[1')

function broken() {
  const pieces = [half]
  return new ReadableStream({
    pull(controller) {
      const piece = pieces.pop()
      if (piece) controller.enqueue(piece)
      else controller.error(new Error('lost'))
    }
  })
}

test('an answer that has broken off is none, whether the phone says so or only its length does', async () => {
  await expect(readText(new Response(broken()))).rejects.toThrow('lost')
  await expect(readText(new Response(half, { headers: { 'content-length': '4' } }))).rejects.toThrow('broken off')
})

test('a character that lies in two pieces is read', async () => {
  const pieces = [...new TextEncoder().encode('"บ้าน"')].map(byte => new Uint8Array([byte]))
  const body = new ReadableStream({
    pull: controller => (pieces.length ? controller.enqueue(pieces.shift()) : controller.close())
  })
  expect(await readJson(new Response(body))).toBe('บ้าน')
})
