/** A text in several languages. Sembrio shows English. */
export type LocalizedText = string | { en_GB?: string | null; [language: string]: string | null | undefined }

export function localize(value?: LocalizedText | null): string | null {
  if (!value) return null
  return typeof value === 'string' ? value : value.en_GB || null
}

/** Returns whether a text in several languages has an English version. */
export const localizedExists = (value?: LocalizedText | null): boolean =>
  typeof value === 'object' && Boolean(value?.en_GB)
