import { useMemo } from 'react'
import { COUNTRY, Countries } from '../../../base/constants/build'
import { capitalizeFirstLetter } from '../../../base/formats/strings'
import type { FeaturedAgentMenu } from '../../../stores/featured-agent/FeaturedAgentSlot'
import { FeaturedAgentTabKeys, RankFeaturedAgentType } from '../../../stores/featured-agent/keys'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { PropertyTypeCode } from './constants'

export type RankType = (typeof RankFeaturedAgentType)[keyof typeof RankFeaturedAgentType]

type ListingProperty = Pick<Listing, 'property' | 'location' | 'sizes'>

/** Returns the type of featured-agent slot for a property group: condominium, HDB (public housing) or others. */
export function agentTypeOf(
  typeGroup: string | null | undefined,
  menus: readonly FeaturedAgentMenu[] | null | undefined
) {
  const { Condo, Hdb, Others } = RankFeaturedAgentType
  if (!menus?.length || !typeGroup || typeGroup === PropertyTypeCode.Landed) return Others
  const menu = menus.find(({ featuredAgentType }) => Object.hasOwn(featuredAgentType.groupCodes ?? {}, typeGroup))
  return [Condo, Hdb].find(type => type === menu?.featuredAgentType.code) ?? Others
}

/** Returns the type of featured-agent slot for the listing's property. Must be called in an observer. */
export function useAgentPropertyType({ property }: Pick<Listing, 'property'>) {
  const { featuredAgentMenuData } = useStore().featuredAgent
  const typeGroup = property?.typeGroup
  return useMemo(() => agentTypeOf(typeGroup, featuredAgentMenuData), [typeGroup, featuredAgentMenuData])
}

/** Returns where the listing is ranked: in its project, in its estate, or among similar ones in its district. */
export function getPropertyTextByType(type: RankType, listing: ListingProperty, landedByDistrict = false): string {
  const { property, location, sizes } = listing
  const district = location?.districtText ?? ''
  if (type === RankFeaturedAgentType.Condo) return property?.name ?? ''
  if (type === RankFeaturedAgentType.Hdb) return `${location?.hdbEstateText ?? ''} Estate`
  if (landedByDistrict && property?.typeGroup === PropertyTypeCode.Landed) return district
  const kind = COUNTRY === Countries.Th ? property?.typeText : sizes?.bedrooms?.text
  return `${kind ?? ''} ${district}`
}

export const usePropertyName = (
  listing: ListingProperty,
  type: RankType,
  landedByDistrict = false
): string | undefined =>
  useMemo(() => getPropertyTextByType(type, listing, landedByDistrict) || undefined, [listing, type, landedByDistrict])

export const getPropertyTypeCodeWithCase = (type?: string): string =>
  type === FeaturedAgentTabKeys.Hdb ? type : (capitalizeFirstLetter(type) ?? '')
