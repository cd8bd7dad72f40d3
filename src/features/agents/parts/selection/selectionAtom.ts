import { type Atom, atom } from 'jotai'

type Id = number | string

interface Change<T> {
  added: readonly T[]
  removed: readonly T[]
}

/**
 * Returns an atom with the agent's selection, which starts as the saved one. Stores only the agent's changes, so that
 * all other items stay in sync with the profile. Set the atom to null to discard the changes.
 */
export function selectionAtom<T>(savedAtom: Atom<readonly T[]>, idOf: (item: T) => Id) {
  const without = (items: readonly T[], others: readonly T[]) =>
    items.filter(item => !others.some(other => idOf(other) === idOf(item)))
  const changeAtom = atom<Change<T> | null>(null)
  return atom(
    (get): readonly T[] => {
      const [saved, change] = [get(savedAtom), get(changeAtom)]
      return change ? [...without(saved, change.removed), ...without(change.added, saved)] : saved
    },
    (get, set, selection: readonly T[] | null) => {
      const saved = get(savedAtom)
      set(changeAtom, selection && { added: without(selection, saved), removed: without(saved, selection) })
    }
  )
}
