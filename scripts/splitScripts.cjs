// Expo moves whatever two late parts of the app share into the first download, which would come to hold most of
// the app. Here each part keeps its own copy, but for what all those that ask for it have brought along already.
const { readFileSync } = require('node:fs')
const Module = require('node:module')

/** The parts in whose code each part is asked for. */
function findParents(parts) {
  const byEntry = new Map(parts.flatMap(part => [...part.entries].map(({ path }) => [path, part])))
  const parents = new Map(parts.map(part => [part, new Set()]))
  for (const part of parts) {
    for (const { dependencies } of part.deps) {
      for (const { absolutePath, data } of dependencies.values()) {
        const target = data?.data.asyncType && byEntry.get(absolutePath)
        if (target && target !== part) parents.get(target).add(part)
      }
    }
  }
  return parents
}

function dropKnown(chunks) {
  const parts = [...chunks].filter(part => !part.sealed)
  const parents = findParents(parts)
  const known = new Map(parts.filter(part => !part.isAsync).map(part => [part, new Set()]))
  const count = () => [...known.values()].reduce((sum, modules) => sum + modules.size + 1, 0)

  // What is known to a part depends on what is known to its parents, until nothing changes any more.
  for (let before = -1; before !== count(); ) {
    before = count()
    for (const part of parts.filter(({ isAsync }) => isAsync)) {
      const loaded = [...parents.get(part)]
        .filter(parent => known.has(parent))
        .map(parent => new Set([...parent.deps, ...known.get(parent)]))
      const [first, ...others] = loaded
      if (first) known.set(part, new Set([...first].filter(module => others.every(modules => modules.has(module)))))
    }
  }
  for (const [part, modules] of known) for (const module of modules) part.deps.delete(module)
}

const file = require.resolve('@expo/metro-config/build/serializer/serializeChunks')
const theirs = 'extractCommonChunk(chunks, graph, options);'
const source = readFileSync(file, 'utf8')
if (!source.includes(theirs)) throw new Error(`${file} has changed: see whether ${__filename} is still needed`)

const changed = new Module(file, module)
changed.filename = file
changed.paths = module.paths
changed.dropKnown = dropKnown
changed._compile(source.replace(theirs, 'module.dropKnown(chunks);'), file)
// The bundler has loaded its own by the time that it reads the project's settings.
require(file).graphToSerialAssetsAsync = changed.exports.graphToSerialAssetsAsync
