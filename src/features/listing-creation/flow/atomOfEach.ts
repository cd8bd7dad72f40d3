/** Makes one atom for each key, when it is first asked for. They hold nothing themselves, so they can stay. */
export function atomOfEach<A>(make: (key: string) => A): (key: string) => A {
  const known = new Map<string, A>()
  return key => {
    const made = known.get(key) ?? make(key)
    known.set(key, made)
    return made
  }
}
