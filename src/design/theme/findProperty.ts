/** What stands at a slash-separated path of a tree; nothing where the path leads nowhere. */
export function findProperty(tree: object, path: string): unknown {
  let found: unknown = tree
  for (const key of path.split('/')) {
    if (found === null || typeof found !== 'object' || !Object.hasOwn(found, key)) return undefined
    found = (found as Record<string, unknown>)[key]
  }
  return found
}
