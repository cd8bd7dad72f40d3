import { type Atom, atom, useAtomValue } from 'jotai'

const members = new WeakMap<Atom<unknown>, Map<PropertyKey, Atom<unknown>>>()

/** For components that are handed the atom of what they show. */
export function memberAtom<R extends object, M extends keyof R>(source: Atom<R>, name: M): Atom<R[M]> {
  const known = members.get(source) ?? new Map<PropertyKey, Atom<unknown>>()
  members.set(source, known)
  const made = known.get(name) ?? atom(get => (get(source) as R | undefined)?.[name])
  known.set(name, made)
  return made as Atom<R[M]>
}

/** One member of a record, such as a step's view: the component is drawn anew only when that member has changed. */
export const useMember = <R extends object, M extends keyof R>(source: Atom<R>, name: M): R[M] =>
  useAtomValue(memberAtom(source, name))
