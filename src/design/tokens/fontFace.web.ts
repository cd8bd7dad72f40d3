/** Returns a font with the system's own as a fallback, until the font has loaded and for characters that it lacks. */
export const fontFace = (family: string, weight: string) => `${family}-${weight}, system-ui, sans-serif`

/** Returns the weight for characters from the system's font, such as Thai ones. */
export const systemWeight = (face: string): { fontWeight?: '600' } =>
  face.includes('-SemiBold') ? { fontWeight: '600' } : {}
