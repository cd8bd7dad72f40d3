/** Returns the value at a slash-separated path, or undefined if there is none. */
export function findProperty(tree: object, path: string): unknown {
  let found: unknown = tree
  for (const key of path.split('/')) {
    if (found === null || typeof found !== 'object' || !Object.hasOwn(found, key)) return undefined
    found = (found as Record<string, unknown>)[key]
  }
  return found
}
