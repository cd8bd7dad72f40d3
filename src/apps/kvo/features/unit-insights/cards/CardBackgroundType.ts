export const CardBackgroundType = { White: 'white', Surface: 'surface' } as const
export type CardBackgroundType = (typeof CardBackgroundType)[keyof typeof CardBackgroundType]
