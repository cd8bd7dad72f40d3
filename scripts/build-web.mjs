// Bundles the app for browsers, one folder a market: dist/web/singapore and so on.
import { createRequire } from 'node:module'
import { pathToFileURL } from 'node:url'
import { quiet, run, shaken } from './run.mjs'

const { markets } = createRequire(import.meta.url)('../build-settings')

export async function buildWeb(wanted = markets) {
  await Promise.all(
    wanted.map(market =>
      run('expo', ['export', '-p', 'web', '--output-dir', `dist/web/${market}`], {
        env: { ...quiet, ...shaken, BUILD_PROFILE: market }
      })
    )
  )
}

/** The pages of the design system, in dist/catalogue. */
export const buildCatalogue = () =>
  run('expo', ['export', '-p', 'web', '--output-dir', 'dist/catalogue'], {
    env: { ...quiet, ...shaken, ENTRY: 'src/design/catalogue/entry' }
  })

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  const wanted = process.argv.slice(2)
  buildWeb(wanted.length > 0 ? wanted : markets).catch(error => {
    console.error(error.message)
    process.exitCode = 1
  })
}
