/** The installed face of a family: every weight is a family of its own, named as its font file names itself. */
export const fontFace = (family: string, weight: string) => `${family}-${weight}`
