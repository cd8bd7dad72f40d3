// Runs the app in the browser against the sandbox: npm start -- --market thailand
import { spawn } from 'node:child_process'
import { createRequire } from 'node:module'
import { join } from 'node:path'
import { createInterface } from 'node:readline'
import { parseArgs } from 'node:util'
import { quiet } from './run.mjs'

const { markets } = createRequire(import.meta.url)('../build-settings')
const agents = {
  singapore: 'agent.sg@example.com',
  malaysia: 'agent.my@example.com',
  thailand: 'agent.th@example.com',
  sembrio: 'agent.sembrio@example.com'
}

const { values } = parseArgs({
  options: { market: { type: 'string', default: 'singapore' }, port: { type: 'string' } }
})
const { market } = values
if (!markets.includes(market)) {
  console.error(`There is no market "${market}". Choose one of ${markets.join(', ')}.`)
  process.exit(2)
}
// Each market has its own port, because browsers store data by address. On phones, the apps have separate data, too.
const port = values.port ?? String(8081 + markets.indexOf(market))

const addressOf = port => `http://localhost:${port}`
const isTaken = port =>
  fetch(addressOf(port)).then(
    () => true,
    () => false
  )
if (await isTaken(port)) {
  console.error(`Port ${port} is taken. Choose another one: npm start -- --port ${Number(port) + 1}`)
  process.exit(2)
}

// Each market that runs in parallel gets its own sandbox, unless the environment sets one.
const sandbox = {}
if (!process.env.SANDBOX_PORT && !process.env.SANDBOX_URL) {
  let free = 4010
  while (await isTaken(free)) free += 1
  if (free !== 4010) Object.assign(sandbox, { SANDBOX_PORT: String(free), SANDBOX_URL: addressOf(free) })
}

const children = [
  ['tsx', ['sandbox/serve.ts'], 'inherit', 'inherit'],
  ['expo', ['start', '--web', '--localhost', '--port', port], 'ignore', 'pipe']
].map(([name, args, ...output]) =>
  spawn(join('node_modules', '.bin', name), args, {
    env: { ...process.env, ...quiet, ...sandbox, CI: 'false', BROWSER: 'none', BUILD_PROFILE: market },
    stdio: ['ignore', ...output]
  })
)
// The plugin for in-app purchases prints messages about native projects, which don't matter here.
createInterface({ input: children[1].stderr }).on('line', line => line.includes('[expo-iap]') || console.error(line))

function stop(code = 0) {
  for (const child of children) child.kill()
  process.exitCode ||= code
}
for (const child of children) child.on('exit', code => stop(code ?? 0))
process.on('SIGINT', () => stop())
process.on('SIGTERM', () => stop())

/** URLs of the lazy scripts found so far. */
const known = new Set()

async function read(path) {
  const text = await (await fetch(new URL(path, addressOf(port)))).text()
  for (const [, address] of text.matchAll(/"(\/[^"\s?]+\.bundle\?[^"]+)/g)) known.add(address.replaceAll('&amp;', '&'))
}

/** Requests scripts like the app does, because the bundler only builds them on request. */
async function prepare(names) {
  for (const name of names) {
    const address = [...known].find(address => address.includes(`/${name}.bundle?`))
    if (address) await read(address)
  }
}

const firstScreen = ['index.ts', 'KelvaroApp', 'SembrioApp']

/** Lazy scripts in the order of use: after the sign-in, a new listing, the tabs, the rest of home. */
const nextScreens = [
  'MainModals',
  'listeners',
  'AppLauncher',
  'SignedInApp',
  'ListingCreationNavigator',
  'listing-creation/texts/en',
  'ListingCreationStep1',
  'LeadCard',
  'ListingsTab',
  'Listings',
  'LeadsScreen',
  'LeadManagement',
  'FeaturedAgentScreen',
  'ToolsScreen',
  'MoreScreen',
  'EditListingStack',
  'EditListingLocationScreen',
  'AccountSettingsMoreScreen',
  'NotificationCenterScreen',
  'LeadsDetailStack',
  'AgentRatingReviewScreen',
  'ListingOverviewNavigator'
]

console.log('Preparing the app…')
while (process.exitCode === undefined && !(await isTaken(port))) await new Promise(resolve => setTimeout(resolve, 300))
// The page itself shows errors in the code.
const ignore = () => undefined
if (process.exitCode === undefined)
  await read('/')
    .then(() => prepare(firstScreen), ignore)
    .catch(ignore)
if (process.exitCode === undefined) {
  console.log(`
  Dorvelle (${market})  ${addressOf(port)}
  Sign in as           ${agents[market]}
  with the password    Dorvelle1
`)
  // Build one script at a time, so that the app hardly slows down if it is already in use.
  prepare(nextScreens).catch(ignore)
}
