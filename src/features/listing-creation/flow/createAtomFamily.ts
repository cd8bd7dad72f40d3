/** Creates one atom per key, on first use. The atoms hold no state themselves, so they can be kept forever. */
export function createAtomFamily<A>(make: (key: string) => A): (key: string) => A {
  const atoms = new Map<string, A>()
  return key => {
    const keyAtom = atoms.get(key) ?? make(key)
    atoms.set(key, keyAtom)
    return keyAtom
  }
}
