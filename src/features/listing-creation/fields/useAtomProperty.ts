import { type Atom, atom, useAtomValue } from 'jotai'

const members = new WeakMap<Atom<unknown>, Map<PropertyKey, Atom<unknown>>>()

/** Returns an atom for one property of another atom's object. For components that take an atom as a prop. */
export function propertyAtom<R extends object, M extends keyof R>(source: Atom<R>, name: M): Atom<R[M]> {
  const memberAtoms = members.get(source) ?? new Map<PropertyKey, Atom<unknown>>()
  members.set(source, memberAtoms)
  const memberAtom = memberAtoms.get(name) ?? atom(get => (get(source) as R | undefined)?.[name])
  memberAtoms.set(name, memberAtom)
  return memberAtom as Atom<R[M]>
}

/** Returns one property of an atom's object. The component only renders again when that property changes. */
export const useAtomProperty = <R extends object, M extends keyof R>(source: Atom<R>, name: M): R[M] =>
  useAtomValue(propertyAtom(source, name))
