import { createSetUseCase } from '../createSetUseCase'

/** The draft keeps a list of codes as one text. */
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

/** Takes one code that is ticked or not, or all codes at once. */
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
  /** What is offered now, for a draft that does not say. */
  current: readonly string[]
  codes: readonly string[]
}

const offeredFields = {
  updateVisibleFurnishingOptions: 'visibleFurnishingOptions',
  updateVisibleFeatureOptions: 'visibleFeatureOptions'
} as const

/** Adds to the choices that are offered. An empty text means that there are none, unlike no text. */
const createOffered = (writer: keyof typeof offeredFields) =>
  createSetUseCase(async (listings, { id, current, codes }: Offer) => {
    const stored = (await listings.get(id))[offeredFields[writer]]
    const offered = stored === null ? current : codesOf(stored)
    await listings[writer](id, [...new Set([...offered, ...codes])].join(','))
  })

export const SetVisibleFurnishingOptionsUseCase = createOffered('updateVisibleFurnishingOptions')
export const SetVisibleFeatureOptionsUseCase = createOffered('updateVisibleFeatureOptions')
