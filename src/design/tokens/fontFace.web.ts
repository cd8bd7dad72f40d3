/** Until a face has loaded, and for letters that it lacks, the browser takes the system's own. */
export const fontFace = (family: string, weight: string) => `${family}-${weight}, system-ui, sans-serif`
