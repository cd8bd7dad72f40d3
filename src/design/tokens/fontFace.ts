/** The installed face of a family: every weight is a family of its own, named as its font file names itself. */
export const fontFace = (family: string, weight: string) => `${family}-${weight}`

/** Phones find a system font of the same weight by themselves. */
export const systemWeight = (_face: string): { fontWeight?: '600' } => ({})
