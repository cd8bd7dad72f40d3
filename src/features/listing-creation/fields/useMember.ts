import { type Atom, atom, useAtomValue } from 'jotai'

const members = new WeakMap<Atom<unknown>, Map<PropertyKey, Atom<unknown>>>()

function memberAtom(source: Atom<object | null | undefined>, name: PropertyKey): Atom<unknown> {
  const known = members.get(source) ?? new Map<PropertyKey, Atom<unknown>>()
  members.set(source, known)
  const made = known.get(name) ?? atom(get => (get(source) as Record<PropertyKey, unknown> | undefined)?.[name])
  known.set(name, made)
  return made
}

/** One member of a record, such as a step's view: the component is drawn anew only when that member has changed. */
export const useMember = <R extends object, M extends keyof R>(source: Atom<R>, name: M): R[M] =>
  useAtomValue(memberAtom(source, name)) as R[M]
