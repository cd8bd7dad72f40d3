/** Props of every dashboard widget. `data` has the fields of that widget. Services send null for empty fields. */
export interface WidgetRecord<Data = object> {
  id?: string
  title?: string
  cta?: string
  ctaTitle?: string | null
  data?: { [K in keyof Data]?: Data[K] | null } | null
}

/** Returns the test ID of a widget's link. */
export const ctaId = (id?: string, part = '') => id && `${id}.cta${part}`
