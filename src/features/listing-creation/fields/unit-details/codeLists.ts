import { createSetUseCase } from '../createSetUseCase'

/** Splits a list of codes, which the draft stores as one string. */
export const codesOf = (text: string | null | undefined): string[] => text?.split(',').filter(Boolean) ?? []

interface CodeChange<C> {
  id: string
  code: C
  checked?: boolean
}

const selectionFields = {
  updateFurnishingDetails: 'unitDetailsFurnishingDetails',
  updateFeatures: 'unitDetailsFeatures',
  updatePropertyUse: 'unitDetailsPropertyUse'
} as const

/** Creates a use case for a multiple-choice field. It adds or removes the code of one option, or replaces all codes. */
const createSelectionUseCase = <C extends string | readonly string[] = string | readonly string[]>(
  writer: keyof typeof selectionFields
) =>
  createSetUseCase(async (listings, { id, code, checked }: CodeChange<C>) => {
    const stored = codesOf((await listings.get(id))[selectionFields[writer]])
    const codes = typeof code !== 'string' ? code : checked ? [...stored, code] : stored.filter(each => each !== code)
    await listings[writer](id, [...new Set(codes)].join(',') || undefined)
  })

export const SetFurnishingDetailsUseCase = createSelectionUseCase('updateFurnishingDetails')
export const SetUnitFeaturesUseCase = createSelectionUseCase('updateFeatures')
export const SetPropertyUseUseCase = createSelectionUseCase<string>('updatePropertyUse')

interface OptionsToAdd {
  id: string
  /** Codes of the visible options, because the draft doesn't store the default ones. */
  current: readonly string[]
  codes: readonly string[]
}

const visibleOptionFields = {
  updateVisibleFurnishingOptions: 'visibleFurnishingOptions',
  updateVisibleFeatureOptions: 'visibleFeatureOptions'
} as const

/**
 * Creates a use case that adds options to the visible ones. In the draft, an empty string means that no options are
 * visible, and null stands for the default options.
 */
const createVisibleOptionsUseCase = (writer: keyof typeof visibleOptionFields) =>
  createSetUseCase(async (listings, { id, current, codes }: OptionsToAdd) => {
    const stored = (await listings.get(id))[visibleOptionFields[writer]]
    const visible = stored === null ? current : codesOf(stored)
    await listings[writer](id, [...new Set([...visible, ...codes])].join(','))
  })

export const SetVisibleFurnishingOptionsUseCase = createVisibleOptionsUseCase('updateVisibleFurnishingOptions')
export const SetVisibleFeatureOptionsUseCase = createVisibleOptionsUseCase('updateVisibleFeatureOptions')
