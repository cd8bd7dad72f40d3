import { createSetUseCase } from '../createSetUseCase'

/** Splits a list of codes, which the draft stores as one string. */
export const codesOf = (text: string | null | undefined): string[] => text?.split(',').filter(Boolean) ?? []

interface Tick<C> {
  id: string
  code: C
  checked?: boolean
}

const chosenFields = {
  updateFurnishingDetails: 'unitDetailsFurnishingDetails',
  updateFeatures: 'unitDetailsFeatures',
  updatePropertyUse: 'unitDetailsPropertyUse'
} as const

/** Takes one code to add or remove, or all codes at once. */
const createChosen = <C extends string | readonly string[] = string | readonly string[]>(
  writer: keyof typeof chosenFields
) =>
  createSetUseCase(async (listings, { id, code, checked }: Tick<C>) => {
    const stored = codesOf((await listings.get(id))[chosenFields[writer]])
    const codes = typeof code !== 'string' ? code : checked ? [...stored, code] : stored.filter(each => each !== code)
    await listings[writer](id, [...new Set(codes)].join(',') || undefined)
  })

export const SetFurnishingDetailsUseCase = createChosen('updateFurnishingDetails')
export const SetUnitFeaturesUseCase = createChosen('updateFeatures')
export const SetPropertyUseUseCase = createChosen<string>('updatePropertyUse')

interface Offer {
  id: string
  /** The options offered now, for a draft that doesn't store any. */
  current: readonly string[]
  codes: readonly string[]
}

const offeredFields = {
  updateVisibleFurnishingOptions: 'visibleFurnishingOptions',
  updateVisibleFeatureOptions: 'visibleFeatureOptions'
} as const

/** Adds to the offered options. An empty string means that none are offered, and null that none were stored. */
const createOffered = (writer: keyof typeof offeredFields) =>
  createSetUseCase(async (listings, { id, current, codes }: Offer) => {
    const stored = (await listings.get(id))[offeredFields[writer]]
    const offered = stored === null ? current : codesOf(stored)
    await listings[writer](id, [...new Set([...offered, ...codes])].join(','))
  })

export const SetVisibleFurnishingOptionsUseCase = createOffered('updateVisibleFurnishingOptions')
export const SetVisibleFeatureOptionsUseCase = createOffered('updateVisibleFeatureOptions')
