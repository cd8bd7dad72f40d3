/** Jest can't load modules lazily, so `import()` resolves to what `require` returns. */
const requireLate = ({ template }) => {
  const promise = template.expression('Promise.resolve().then(() => require(FILE))')
  return {
    visitor: {
      CallExpression(path) {
        const [FILE] = path.node.arguments
        if (path.node.callee.type === 'Import') path.replaceWith(promise({ FILE }))
      }
    }
  }
}

module.exports = api => {
  const isTest = api.env('test')
  return { presets: ['babel-preset-expo'], plugins: isTest ? [requireLate] : [] }
}
