/** Returns the name of an installed font. Every weight is a separate family, named like its font file. */
export const fontFace = (family: string, weight: string) => `${family}-${weight}`

/** Sets no font weight, because phones choose a system font of the same weight by themselves. */
export const systemWeight = (_face: string): { fontWeight?: '600' } => ({})
