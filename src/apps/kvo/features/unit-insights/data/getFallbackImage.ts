import { PropertyTypeGroup } from '../../../base/constants/transactions'
import { noCondo, noHDBFound, noLandFound } from '../../../kit/images/emptyStates'

/** Stands for the photo of a project that has none. */
export function getFallbackImage(group?: string): number | '' {
  if (!group) return ''
  if (group === PropertyTypeGroup.Landed) return noLandFound
  return group === PropertyTypeGroup.Hdb ? noHDBFound : noCondo
}
