// Splits the web app's lazily loaded scripts by which imports use them, so that nothing is loaded before it is needed.
// By default, the bundler puts everything that any two of them share into one script that every page loads first.
const { Chunk } = require('@expo/metro-config/build/serializer/serializeChunks')
const fileNames = require('@expo/metro-config/build/serializer/computeChunkFilenames')
const { getBaseUrlOption } = require('@expo/metro-config/build/serializer/fork/baseJSBundle')

/** Smaller shared code, in bytes before compression, is copied into each script, because a request costs more. */
const minSharedSize = 10_000

const isLate = ({ absolutePath, data }) => absolutePath && data.data.asyncType && data.data.asyncType !== 'worker'

const sizeOf = module => module.output.reduce((sum, { data }) => sum + (data.code?.length ?? 0), 0)

const without = (modules, isLeftOut) => new Set([...modules].filter(module => !isLeftOut(module)))

/** Returns the modules that are evaluated with `module`, except those in `loaded`. */
function collectModules(module, graph, loaded) {
  const found = new Set()
  const waiting = [module]
  while (waiting.length > 0) {
    const next = waiting.pop()
    if (!next || found.has(next) || loaded.has(next)) continue
    found.add(next)
    for (const dependency of next.dependencies.values()) {
      if (!dependency.data.data.asyncType) waiting.push(graph.dependencies.get(dependency.absolutePath))
    }
  }
  return found
}

/** Returns the modules that each lazy import needs, except those already loaded on every path to it. */
function findNeededModules(first, graph) {
  const whole = new Map()
  const before = new Map()
  const waiting = [[first, new Set()]]
  while (waiting.length > 0) {
    const [modules, earlier] = waiting.pop()
    const loaded = new Set([...earlier, ...modules])
    for (const module of modules) {
      for (const dependency of module.dependencies.values()) {
        const late = isLate(dependency) && graph.dependencies.get(dependency.absolutePath)
        if (!late || first.has(late)) continue
        if (!whole.has(late)) whole.set(late, collectModules(late, graph, first))
        const known = before.get(late)
        const common = known ? without(known, module => !loaded.has(module)) : loaded
        if (known?.size === common.size) continue
        before.set(late, common)
        waiting.push([whole.get(late), common])
      }
    }
  }
  return new Map([...whole].map(([late, modules]) => [late, without(modules, module => before.get(late).has(module))]))
}

/** Groups modules that are used by the same lazy imports. */
function groupByUsers(needs) {
  const usersOf = new Map()
  for (const [late, modules] of needs) {
    for (const module of modules) usersOf.set(module, [...(usersOf.get(module) ?? []), late])
  }
  const groups = new Map()
  for (const [module, users] of usersOf) {
    const key = users.map(({ path }) => path).join('\n')
    if (!groups.has(key)) groups.set(key, { users, modules: [] })
    groups.get(key).modules.push(module)
  }
  return groups.values()
}

/** Replaces the bundler's lazy chunks by our own, and sets which ones each import waits for. */
function splitByUse(chunks) {
  const entry = [...chunks].find(chunk => chunk.isEntry && !chunk.isAsync)
  if (entry?.getPlatform() !== 'web' || !entry.options.serializerOptions?.splitChunks) return
  const { graph, options } = entry
  const address = getBaseUrlOption(graph, options)
  for (const chunk of chunks) {
    const isOurs = !chunk.sealed && (chunk.isAsync || chunk.name === '/__common.js')
    if (isOurs) chunks.delete(chunk) && entry.requiredChunks.delete(chunk)
  }

  const newChunk = (name, modules) => {
    const chunk = new Chunk(name, modules, graph, options, true)
    chunks.add(chunk)
    return chunk
  }
  const needs = findNeededModules(entry.deps, graph)
  const own = new Map([...needs.keys()].map(late => [late, []]))
  const chunksOf = new Map([...needs.keys()].map(late => [late, []]))
  for (const { users, modules } of groupByUsers(needs)) {
    if (users.length > 1 && modules.reduce((sum, module) => sum + sizeOf(module), 0) >= minSharedSize) {
      const shared = newChunk('/shared.js', modules)
      for (const late of users) chunksOf.get(late).push(shared)
    } else {
      for (const late of users) own.get(late).push(...modules)
    }
  }
  for (const [late, modules] of own) {
    if (modules.length > 0) chunksOf.get(late).unshift(newChunk(late.path, modules))
  }

  for (const chunk of chunks) {
    if (chunk.sealed) continue
    const imports = [...chunk.deps].flatMap(module => [...module.dependencies.values()].filter(isLate))
    const targets = imports.flatMap(({ absolutePath }) => {
      const needed = chunksOf.get(graph.dependencies.get(absolutePath))
      return needed?.length ? [[absolutePath, needed]] : []
    })
    chunk.getAsyncChunkTargets = () => new Set(targets.flatMap(([, needed]) => needed))
    chunk.getComputedPathsForAsyncDependencies = (_, names) =>
      Object.fromEntries(targets.map(([path, needed]) => [path, needed.map(one => address + names.get(one))]))
  }
}

/** The bundler names its chunks as soon as they are final, so this is the last moment to change them. */
const nameChunks = fileNames.precomputeChunkFilenames
fileNames.precomputeChunkFilenames = options => {
  splitByUse(options.chunks)
  return nameChunks(options)
}
