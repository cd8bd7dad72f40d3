// Replaces `import()` in the app, because an import may wait for several scripts (see splitByUse.js).
const importOne = require('expo/internal/async-require-module.js')

function importLate(id, paths, name) {
  const scripts = paths?.[id]
  if (!Array.isArray(scripts)) return importOne(id, paths, name)
  // The page itself loads some of the scripts (see build-web.mjs).
  const missing = scripts.filter(path => !globalThis.__scriptsHere?.[path])
  // Evaluate nothing before all scripts have arrived: a module that misses another one fails for good.
  return Promise.all(missing.map(path => globalThis.__loadBundleAsync(path))).then(() => require.importAll(id))
}

module.exports = Object.assign(importLate, importOne)
