/** Creates one atom per key, on first use. The atoms hold no state themselves, so they can be kept forever. */
export function atomOfEach<A>(make: (key: string) => A): (key: string) => A {
  const known = new Map<string, A>()
  return key => {
    const made = known.get(key) ?? make(key)
    known.set(key, made)
    return made
  }
}
