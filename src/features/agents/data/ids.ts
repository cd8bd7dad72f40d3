export type Id = number | string

export const isSame = (a: Id, b: Id) => String(a) === String(b)

export const pickByIds = <T>(ids: readonly Id[], known: readonly T[], idOf: (each: T) => Id): T[] =>
  ids.flatMap(id => known.find(each => isSame(idOf(each), id)) ?? [])
