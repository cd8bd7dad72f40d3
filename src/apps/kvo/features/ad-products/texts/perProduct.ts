/** As the ids of texts name the products. Both kinds of spotlight share theirs. */
export type ProductSegment = 'boost-v2' | 'spotlight' | 'zephra' | 'zephra-pro'

/** Gives every product its own of these texts, with its name in the place of "{name}". */
export function perProduct<Id extends string>(names: Record<ProductSegment, string>, texts: Record<Id, string>) {
  const own = Object.entries(names).flatMap(([segment, name]) =>
    Object.entries<string>(texts).map(([id, text]) => [
      `ad_product.${segment}.${id}`,
      text.replaceAll('{name}', name).trim()
    ])
  )
  return Object.fromEntries(own) as Record<`ad_product.${ProductSegment}.${Id}`, string>
}
