// Runs the journeys on the built app in a real browser. Passes its arguments on to the test runner. --no-build uses the
// bundles of the last run.
import { buildCatalogue, buildFeaturePage, buildWeb } from './build-web.mjs'
import { requireChromium, run } from './run.mjs'

const chromium = requireChromium()

const args = process.argv.slice(2).filter(arg => arg !== '--no-build')
if (!process.argv.includes('--no-build')) {
  console.log('Building the app for every market, the catalogue and the page of the shared features…')
  await Promise.all([buildWeb(), buildCatalogue(), buildFeaturePage()])
}
await run('playwright', ['test', ...args], { env: { CHROMIUM: chromium }, inherit: true }).catch(() => process.exit(1))
