// Checks that imports point down the list of rooms, never up, and never sideways between flavours or features.
import { execFileSync } from 'node:child_process'
import { readFileSync } from 'node:fs'
import { dirname, join, normalize } from 'node:path'

const rooms = ['start', 'apps', 'features', 'services', 'core', 'design', 'platform']
const instead = {
  start: 'start-up knows everybody; hand the value down through the container or a property',
  apps: 'a shared room cannot know a flavour; take a callback or a context from it',
  features: 'pass what you need as a property, or move it down to core or design',
  services: 'inject the API class from a feature, or move the shared type down to core',
  core: 'move the helper down to platform, or take it as a property',
  design: 'platform draws nothing; let design call platform'
}
// The layers within a flavour, from top to bottom, and what to do instead of importing from a higher one.
const layers = ['shell', 'features', 'kit', 'stores', 'base']
const insteadOfLayer = {
  shell: 'the frame reads what a feature declares in its feature.ts; nobody reads the frame',
  features: 'take what you need as a property, or move it down to the kit',
  kit: 'stores and services draw nothing; move a helper without looks down to base',
  stores: 'hand the value down, or say in an interface of base what you need of the store'
}
const { paths } = JSON.parse(readFileSync('tsconfig.json', 'utf8')).compilerOptions
const aliases = Object.entries(paths).map(([alias, [target]]) => [alias.slice(0, -1), normalize(target).slice(0, -1)])

/** Returns the room of a file and, in `apps` and `features`, the flavour or feature. */
function place(file) {
  const [src, room, sibling] = file.split('/')
  if (src !== 'src' || !rooms.includes(room)) return undefined
  return { room, sibling: room === 'apps' || room === 'features' ? sibling : undefined }
}

/** Returns the layer of a flavour's file and, under `features`, the feature. Some files are outside the layers. */
function layerOf(file) {
  const [, , flavour, layer, feature, name] = file.split('/')
  if (!file.startsWith('src/apps/') || !layers.includes(layer)) return undefined
  return { layer, feature: layer === 'features' ? `${flavour}/${feature}` : undefined, name }
}

/** Names of the features whose `offers` each feature imports. */
const borrows = new Map()

function layerFault(file, target) {
  const from = layerOf(file)
  const to = layerOf(target)
  if (!from || !to) return undefined
  if (layers.indexOf(to.layer) < layers.indexOf(from.layer)) return insteadOfLayer[to.layer]
  if (!from.feature || !to.feature || from.feature === to.feature) return undefined
  if (!/^offers(\.tsx?)?$/.test(to.name ?? ''))
    return `${to.feature} hands out what stands in its offers.ts; add it there`
  borrows.set(from.feature, (borrows.get(from.feature) ?? new Set()).add(to.feature))
  return undefined
}

/** Returns a cycle of features that import from each other, if there is one. */
function findCircle() {
  const done = new Set()
  const visit = (feature, path) => {
    if (path.includes(feature)) return [...path.slice(path.indexOf(feature)), feature]
    if (done.has(feature)) return undefined
    for (const next of borrows.get(feature) ?? []) {
      const circle = visit(next, [...path, feature])
      if (circle) return circle
    }
    done.add(feature)
    return undefined
  }
  for (const feature of borrows.keys()) {
    const circle = visit(feature, [])
    if (circle) return circle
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

let faults = 0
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
    let fault
    if (/^(sandbox|e2e|bench|scripts)\/|\/testing\//.test(target)) fault = 'the app never imports its tools'
    const to = place(target)
    if (to && rooms.indexOf(to.room) < rooms.indexOf(from.room)) fault = instead[to.room]
    if (to && to.room === from.room && to.sibling !== from.sibling) {
      fault = `${from.sibling} and ${to.sibling} stand apart; move what both need down to core, services or design`
    }
    fault ??= layerFault(file, target)
    if (fault) {
      faults += 1
      console.error(`${file}: imports ${name}: ${fault}`)
    }
  }
}
const circle = findCircle()
if (circle) {
  faults += 1
  console.error(
    `Features borrow in a circle: ${circle.join(' > ')}; move what they share down to the kit or the stores`
  )
}
if (faults > 0) process.exit(1)
console.log(`Imports of ${files.length} files keep to their rooms.`)
