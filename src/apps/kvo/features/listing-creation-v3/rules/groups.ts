import type { Lcv3Store } from '../store/Lcv3Store'
import type { Option, ReferenceData } from '../store/ReferenceData'

/** Homes and business space, which have choices of their own. */
export const PropertyTypeGroup = { Commercial: 'COMMERCIAL', Residential: 'RESIDENTIAL' } as const
type PropertyTypeGroup = (typeof PropertyTypeGroup)[keyof typeof PropertyTypeGroup]

export const groupOf = ({ listing }: Lcv3Store): PropertyTypeGroup =>
  listing.data.isCommercial ? PropertyTypeGroup.Commercial : PropertyTypeGroup.Residential

const none: readonly Option[] = []

/** The choices below an entry. */
export const childrenOf = (options: readonly Option[] | undefined, code: Option['code'] | null): readonly Option[] =>
  options?.find(option => option.code === code)?.children ?? none

/** The choices of a list for one of the groups; the listing's own unless another is named. */
export const choicesIn = (store: Lcv3Store, list: keyof ReferenceData, group = groupOf(store)): readonly Option[] =>
  childrenOf(store.referenceData[list], group.toLowerCase())
