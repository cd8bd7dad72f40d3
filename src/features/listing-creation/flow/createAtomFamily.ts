/**
 * Returns a function that creates one atom per key, on first use, and never removes it. Only use this for derived
 * atoms, which hold no state of their own.
 */
export function createAtomFamily<A>(make: (key: string) => A): (key: string) => A {
  const atoms = new Map<string, A>()
  return key => {
    const keyAtom = atoms.get(key) ?? make(key)
    atoms.set(key, keyAtom)
    return keyAtom
  }
}
