// Bundles the app for browsers, one folder a market: dist/release/singapore and so on.
// With BUILD_FLAVOR=internal it makes what the journeys walk through, in dist/web.
import { readdir, readFile, writeFile } from 'node:fs/promises'
import { createRequire } from 'node:module'
import { pathToFileURL } from 'node:url'
import { quiet, run, shaken } from './run.mjs'

const { markets } = createRequire(import.meta.url)('../build-settings')

/** Journeys find views by identifiers that only internal builds carry. */
const internal = { BUILD_FLAVOR: 'internal' }

// Each takes three gigabytes of memory.
const lanes = [Promise.resolve(), Promise.resolve(), Promise.resolve()]
let exports = 0

/** Bundles for browsers, three at a time. */
export function exportWeb(folder, env) {
  const lane = exports++ % lanes.length
  const args = ['export', '-p', 'web', '--output-dir', folder]
  const done = lanes[lane].then(() => run('expo', args, { env: { ...quiet, ...shaken, ...env } }))
  lanes[lane] = done.catch(() => undefined)
  return done
}

/** What goes to agents. */
export const buildRelease = (wanted = markets) =>
  Promise.all(wanted.map(market => buildMarket(market, `dist/release/${market}`)))

/** What the journeys walk through. */
export const buildWeb = (wanted = markets) =>
  Promise.all(wanted.map(market => buildMarket(market, `dist/web/${market}`, internal)))

export async function buildMarket(market, folder, env = {}) {
  await exportWeb(folder, { ...env, BUILD_PROFILE: market })
  await fetchEarly(folder, market === 'thailand' ? 'th' : 'en')
  await beginApart(folder)
}

/** Start-up asks for the flavour late; the browser fetches it meanwhile, with the first screen and its texts. */
async function fetchEarly(folder, language) {
  const scripts = `${folder}/_expo/static/js/web`
  // Features that open later have texts of the same name.
  const names = (await readdir(scripts)).filter(name => /^(index|KelvaroApp|SembrioApp)-/.test(name))
  const texts = await Promise.all(names.map(name => readFile(`${scripts}/${name}`, 'utf8')))
  // Each late import lists the scripts that it waits for.
  const lists = texts.flatMap(text => text.match(/\["\/[^\]]+\.js"\]/g) ?? []).map(list => JSON.parse(list))
  const scriptsFor = start => [...new Set(lists.filter(([first]) => start.test(first)).flat())]
  const links = scriptsFor(new RegExp(`/(KelvaroApp|SembrioApp|${language})-`)).map(
    path => `<link rel="preload" as="script" href="${path}" />`
  )
  const page = await readFile(`${folder}/index.html`, 'utf8')
  const early = links.join('') + forSignedIn(scriptsFor(/\/MainModals-/))
  await writeFile(
    `${folder}/index.html`,
    page.replace('</head>', () => `${early}</head>`)
  )
}

/** An agent who is signed in gets the home screen first. Only the browser knows that: it has the sign-in's record. */
const forSignedIn = paths =>
  paths.length === 0
    ? ''
    : `<script>
      try {
        if (localStorage.getItem('protected\\\\default\\\\AUTH_TOKEN'))
          for (const href of ${JSON.stringify(paths)})
            document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }))
      } catch {}
    </script>`

/**
 * Start-up throws and catches errors, for which a browser reads again what called them.
 * Called from a function of its own, that is one line instead of the whole script.
 */
async function beginApart(folder) {
  const page = await readFile(`${folder}/index.html`, 'utf8')
  const [, path] = page.match(/ src="(\/[^"]+\/index-[^"]+)"/)
  const script = await readFile(folder + path, 'utf8')
  const begun = script.replace(/(^__r\(\d+\);\s*)+/m, calls => `Promise.resolve().then(() => { ${calls.trim()} });\n`)
  if (begun === script) throw new Error(`${path} does not begin the app as expected`)
  await writeFile(folder + path, begun)
}

/** The pages of the design system and of what the flavours draw with it, in dist/catalogue. */
export const buildCatalogue = () => exportWeb('dist/catalogue', { ...internal, ENTRY: 'src/start/catalogue' })

/** The page that opens shared features by their address, in dist/features: one for all markets. */
export const buildFeaturePage = () => exportWeb('dist/features', { ...internal, ENTRY: 'src/start/featurePage' })

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  const wanted = process.argv.slice(2)
  const build = process.env.BUILD_FLAVOR === 'internal' ? buildWeb : buildRelease
  build(wanted.length > 0 ? wanted : markets).catch(error => {
    console.error(error.message)
    process.exitCode = 1
  })
}
