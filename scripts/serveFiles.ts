import { createReadStream } from 'node:fs'
import { stat } from 'node:fs/promises'
import { createServer, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { extname, join, normalize } from 'node:path'

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.css': 'text/css',
  '.wasm': 'application/wasm',
  '.ttf': 'font/ttf',
  '.mp4': 'video/mp4',
  '.png': 'image/png',
  '.svg': 'image/svg+xml'
}

/**
 * Serves a built web app on a free port. URLs without a file return index.html. With `isCacheable`, browsers may cache the
 * scripts, whose names depend on their content.
 */
export async function serveFiles(
  folder: string,
  { isCacheable = false } = {}
): Promise<{ url: string; close: () => void }> {
  const server: Server = createServer(async (request, response) => {
    const path = normalize(decodeURIComponent(new URL(request.url ?? '/', 'http://localhost').pathname))
    const wanted = join(folder, path)
    const isFile = await stat(wanted).then(
      found => found.isFile(),
      () => false
    )
    const file = isFile ? wanted : join(folder, 'index.html')
    const headers = {
      'Content-Type': types[extname(file)] ?? 'application/octet-stream',
      ...(isCacheable && extname(file) === '.js' && { 'Cache-Control': 'public, max-age=31536000, immutable' })
    }
    const part = request.headers.range?.match(/^bytes=(\d+)-(\d*)$/)
    if (!part) {
      response.writeHead(200, headers)
      createReadStream(file).pipe(response)
      return
    }
    // Browsers can only seek in a video if the server supports range requests.
    const { size } = await stat(file)
    const start = Number(part[1])
    const end = Math.min(part[2] ? Number(part[2]) : size, size - 1)
    response.writeHead(206, { ...headers, 'Content-Range': `bytes ${start}-${end}/${size}` })
    createReadStream(file, { start, end }).pipe(response)
  })
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve))
  return { url: `http://localhost:${(server.address() as AddressInfo).port}`, close: () => server.close() }
}
