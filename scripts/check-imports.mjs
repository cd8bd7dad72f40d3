// Checks that imports point down the layers, never up, and never sideways between two flavours or two features.
import { execFileSync } from 'node:child_process'
import { readFileSync } from 'node:fs'
import { dirname, join, normalize } from 'node:path'

const layers = ['start', 'apps', 'features', 'services', 'core', 'design', 'platform']
const advice = {
  start: 'pass the value down through the container or as a prop',
  apps: 'shared code must not know a flavour; take a callback or a context instead',
  features: 'pass what you need as a prop, or move it down to core or design',
  services: 'inject the API class from a feature, or move the shared type down to core',
  core: 'move the helper down to platform, or take it as a parameter',
  design: 'platform renders no components of the design system; let design call platform'
}
// The layers within a flavour, from top to bottom, and what to do instead of importing from a higher one.
const flavourLayers = ['shell', 'features', 'kit', 'stores', 'base']
const flavourAdvice = {
  shell: 'the shell reads what features declare in their feature.ts, and nothing else imports from it',
  features: 'take what you need as a prop, or move it down to the kit',
  kit: 'stores and base render nothing; move a helper without a view down to base',
  stores: 'pass the value down, or declare what you need from the store in an interface in base'
}
const { paths } = JSON.parse(readFileSync('tsconfig.json', 'utf8')).compilerOptions
const aliases = Object.entries(paths).map(([alias, [target]]) => [alias.slice(0, -1), normalize(target).slice(0, -1)])

/** Returns the layer of a file and, in `apps` and `features`, the flavour or feature. */
function place(file) {
  const [src, layer, sibling] = file.split('/')
  if (src !== 'src' || !layers.includes(layer)) return undefined
  return { layer, sibling: layer === 'apps' || layer === 'features' ? sibling : undefined }
}

/** Returns the layer of a flavour's file and, under `features`, the feature. Some files are outside these layers. */
function layerOf(file) {
  const [, , flavour, layer, feature, name] = file.split('/')
  if (!file.startsWith('src/apps/') || !flavourLayers.includes(layer)) return undefined
  return { layer, feature: layer === 'features' ? `${flavour}/${feature}` : undefined, name }
}

/** Names of the features whose `offers` each feature imports. */
const importedFeatures = new Map()

function flavourError(file, target) {
  const from = layerOf(file)
  const to = layerOf(target)
  if (!from || !to) return undefined
  if (flavourLayers.indexOf(to.layer) < flavourLayers.indexOf(from.layer)) return flavourAdvice[to.layer]
  if (!from.feature || !to.feature || from.feature === to.feature) return undefined
  if (!/^offers(\.tsx?)?$/.test(to.name ?? ''))
    return `other features may only import from the offers.ts of ${to.feature}; export it there`
  importedFeatures.set(from.feature, (importedFeatures.get(from.feature) ?? new Set()).add(to.feature))
  return undefined
}

/** Returns a cycle of features that import from each other, if there is one. */
function findCycle() {
  const done = new Set()
  const visit = (feature, path) => {
    if (path.includes(feature)) return [...path.slice(path.indexOf(feature)), feature]
    if (done.has(feature)) return undefined
    for (const next of importedFeatures.get(feature) ?? []) {
      const cycle = visit(next, [...path, feature])
      if (cycle) return cycle
    }
    done.add(feature)
    return undefined
  }
  for (const feature of importedFeatures.keys()) {
    const cycle = visit(feature, [])
    if (cycle) return cycle
  }
  return undefined
}

function resolve(file, name) {
  if (name.startsWith('.')) return normalize(join(dirname(file), name))
  const alias = aliases.find(([start]) => name.startsWith(start))
  return alias && name.replace(alias[0], alias[1])
}

const files = execFileSync('git', ['ls-files', '-co', '--exclude-standard', 'src'], { encoding: 'utf8' })
  .split('\n')
  .filter(name => /\.tsx?$/.test(name) && !/\.test\.tsx?$|\/testing\//.test(name))

let errorCount = 0
for (const file of files) {
  const from = place(file)
  if (!from) continue
  let text
  try {
    text = readFileSync(file, 'utf8')
  } catch {
    continue
  }
  for (const [, name] of text.matchAll(/(?:\bfrom\s+|\bimport\s+|\bimport\(\s*|\brequire\(\s*)['"]([^'"]+)['"]/g)) {
    const target = resolve(file, name)
    if (!target) continue
    let error
    if (/^(sandbox|e2e|bench|scripts)\/|\/testing\//.test(target)) error = 'the app must not import development tools'
    const to = place(target)
    if (to && layers.indexOf(to.layer) < layers.indexOf(from.layer)) error = advice[to.layer]
    if (to && to.layer === from.layer && to.sibling !== from.sibling) {
      error = `${from.sibling} and ${to.sibling} must not import from each other; move what both need down to core, services or design`
    }
    error ??= flavourError(file, target)
    if (error) {
      errorCount += 1
      console.error(`${file}: imports ${name}: ${error}`)
    }
  }
}
const cycle = findCycle()
if (cycle) {
  errorCount += 1
  console.error(
    `These features import from each other in a cycle: ${cycle.join(' > ')}. Move what they share down to the kit or the stores.`
  )
}
if (errorCount > 0) process.exit(1)
console.log(`Imports of ${files.length} files respect the layers.`)
