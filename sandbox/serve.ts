import { serve } from '@hono/node-server'
import { createSandbox } from './createSandbox'

const { SANDBOX_PORT, SANDBOX_URL, SANDBOX_TOKEN_LIFE, SANDBOX_WITHDRAW } = process.env
const port = Number(SANDBOX_PORT || 4010)
const url = SANDBOX_URL || `http://localhost:${port}`
// Accept connections from the network only if SANDBOX_URL names another host.
const hostname = new URL(url).hostname === 'localhost' ? 'localhost' : undefined

const sandbox = createSandbox({
  url,
  tokenLife: Number(SANDBOX_TOKEN_LIFE || 3600),
  withdrawsRefreshTokens: Boolean(SANDBOX_WITHDRAW),
  onRequest: ({ method, path, status, isUnknown }, milliseconds) =>
    console.log(
      `${method} ${path} ${isUnknown ? 'UNKNOWN ROUTE' : status || 'dropped'} ${Math.round(milliseconds)} ms`
    ),
  onMessage: ({ channel, to, text }) => console.log(`\n  ${channel} to ${to}: ${text}\n`)
})

// biome-ignore lint/suspicious/noExplicitAny: over HTTP/1 the bindings are always those of HTTP/1
const server = serve({ fetch: (request, bindings) => sandbox.fetch(request, bindings as any), port, hostname }, () =>
  console.log(`The sandbox is listening at ${url}`)
)
server.on('error', error => {
  const isTaken = 'code' in error && error.code === 'EADDRINUSE'
  console.error(isTaken ? `Port ${port} is taken: another sandbox may be running.` : error)
  process.exit(1)
})
