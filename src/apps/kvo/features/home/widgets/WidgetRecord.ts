/** What every widget gets; each reads only its own part. Services send null for an empty field. */
export interface WidgetRecord<Data = object> {
  id?: string
  title?: string
  cta?: string
  ctaTitle?: string | null
  data?: { [K in keyof Data]?: Data[K] | null } | null
}

/** The identifier of what leads on from a widget. */
export const ctaId = (id?: string, part = '') => id && `${id}.cta${part}`
