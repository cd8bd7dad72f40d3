// Runs the app in the browser against the sandbox: npm start -- --market thailand
import { spawn } from 'node:child_process'
import { createRequire } from 'node:module'
import { join } from 'node:path'
import { parseArgs } from 'node:util'
import { quiet } from './run.mjs'

const { markets } = createRequire(import.meta.url)('../build-settings')
const { values } = parseArgs({
  options: { market: { type: 'string', default: 'singapore' }, port: { type: 'string', default: '8081' } }
})
if (!markets.includes(values.market)) {
  console.error(`There is no market "${values.market}". Choose one of ${markets.join(', ')}.`)
  process.exit(2)
}

const program = (name, args, env) =>
  spawn(join('node_modules', '.bin', name), args, {
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'inherit']
  })

const sandbox = program('tsx', ['sandbox/serve.ts'], { SANDBOX_MARKET: values.market })
sandbox.stdout.pipe(process.stdout)
const app = program('expo', ['start', '--web', '--port', values.port], {
  ...quiet,
  CI: '',
  BUILD_PROFILE: values.market,
  BROWSER: 'none'
})

const stop = () => {
  sandbox.kill()
  app.kill()
}
process.on('SIGINT', stop)
process.on('SIGTERM', stop)
for (const child of [sandbox, app]) {
  child.on('exit', code => {
    stop()
    process.exitCode = code ?? 0
  })
}
