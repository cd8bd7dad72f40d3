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

test('rejects a truncated response, whether the phone reports it or only its length shows it', async () => {
  await expect(readText(new Response(broken()))).rejects.toThrow('lost')
  await expect(readText(new Response(half, { headers: { 'content-length': '4' } }))).rejects.toThrow('incomplete')
})

test('decodes a character that is split between two chunks', async () => {
  const pieces = [...new TextEncoder().encode('"บ้าน"')].map(byte => new Uint8Array([byte]))
  const body = new ReadableStream({
    pull: controller => (pieces.length ? controller.enqueue(pieces.shift()) : controller.close())
  })
  expect(await readJson(new Response(body))).toBe('บ้าน')
})
