/** Names of ad products in text IDs. The products "spotlight" and "ranked-spotlight" share their texts. */
export type ProductSegment = 'boost-v2' | 'spotlight' | 'zephra' | 'zephra-pro'

type Named<Text> = Text extends `${infer Start}{name}${infer End}` ? `${Start}${string}${Named<End>}` : Text

/** Creates a copy of the texts for each product, with the product's name instead of "{name}". */
export function perProduct<const T extends Record<string, string>>(names: Record<ProductSegment, string>, texts: T) {
  const own = Object.entries(names).flatMap(([segment, name]) =>
    Object.entries(texts).map(([id, text]) => [`ad_product.${segment}.${id}`, text.replaceAll('{name}', name).trim()])
  )
  return Object.fromEntries(own) as {
    [Id in keyof T & string as `ad_product.${ProductSegment}.${Id}`]: Named<T[Id]>
  }
}
