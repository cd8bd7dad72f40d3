import { PropertyTypeGroup } from '../../../base/constants/transactions'
import { noCondo, noHDBFound, noLandFound } from '../../../kit/images/emptyStates'

/** Returns the image for a project without a photo. */
export function getFallbackImage(group?: string): number | '' {
  if (!group) return ''
  if (group === PropertyTypeGroup.Landed) return noLandFound
  return group === PropertyTypeGroup.Hdb ? noHDBFound : noCondo
}
