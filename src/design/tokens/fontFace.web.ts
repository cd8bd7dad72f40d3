/** Until a face has loaded, and for letters that it lacks, the browser takes the system's own. */
export const fontFace = (family: string, weight: string) => `${family}-${weight}, system-ui, sans-serif`

/** The weight of the letters that come from the system, such as Thai ones. */
export const systemWeight = (face: string): { fontWeight?: '600' } =>
  face.includes('-SemiBold') ? { fontWeight: '600' } : {}
