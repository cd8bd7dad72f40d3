/** The steps of the editor, in their order. */
export const Screen = { Location: 'location', UnitDetails: 'details', Media: 'media', Summary: 'summary' } as const
export type Screen = (typeof Screen)[keyof typeof Screen]

export const screens = Object.values(Screen)
