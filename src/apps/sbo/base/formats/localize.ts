/** A text that services send in several languages. Sembrio shows the English one. */
export type LocalizedText = string | { en_GB?: string | null; [language: string]: string | null | undefined }

export function localize(value?: LocalizedText | null): string | null {
  if (!value) return null
  return typeof value === 'string' ? value : value.en_GB || null
}

/** Whether a text of several languages has an English one. */
export const localizedExists = (value?: LocalizedText | null): boolean =>
  typeof value === 'object' && Boolean(value?.en_GB)
