import { useAtomValue } from 'jotai'
import { draftFieldFamily } from '../../../flow/draftAtoms'
import { savedListingAtom } from '../../../flow/savedAtoms'

/** Whether an answer is the one that the server has. What the agent has only just tapped can still be put right. */
export function useIsAsSaved(field: 'city' | 'propertyType' | 'propertyUnitType'): boolean {
  const value = useAtomValue(draftFieldFamily(field))
  const saved = useAtomValue(savedListingAtom)
  return Boolean(value) && (!saved || saved[field] === value)
}
