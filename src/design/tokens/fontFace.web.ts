/**
 * Returns a font family with the system font as a fallback. Browsers use the fallback while the font loads, and for
 * characters that the font lacks.
 */
export const fontFace = (family: string, weight: string) => `${family}-${weight}, system-ui, sans-serif`

/** Returns the font weight for characters that only the system font has, such as Thai ones. */
export const systemWeight = (face: string): { fontWeight?: '600' } =>
  face.includes('-SemiBold') ? { fontWeight: '600' } : {}
