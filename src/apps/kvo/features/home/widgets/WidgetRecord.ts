/** Props of every widget. Each reads only its own part. Services send null for empty fields. */
export interface WidgetRecord<Data = object> {
  id?: string
  title?: string
  cta?: string
  ctaTitle?: string | null
  data?: { [K in keyof Data]?: Data[K] | null } | null
}

/** Returns the ID of a widget's link. */
export const ctaId = (id?: string, part = '') => id && `${id}.cta${part}`
