import type { ReferenceEntry, ReferenceGroup } from './ReferenceEntry'

// Helpers for codes in reference lists. Codes are compared strictly: 1 never equals "1".

type List = readonly ReferenceEntry[] | null
type Code = ReferenceEntry['code']

/** Index that means "nothing selected". */
const NO_SELECTION = -999

export const referencesOfType = (groups?: readonly ReferenceGroup[] | null, name?: string | null): ReferenceEntry[] =>
  (name && groups?.find(group => group.name === name)?.values) || []

export const indexOfCode = (list?: List, code?: unknown): number =>
  list && code !== null && code !== undefined ? list.findIndex(entry => entry.code === code) : -1

/** Returns the description of a code, or the code itself if the list doesn't have it. */
export const descriptionOfCode = <C>(list: List | undefined, code: C): string | C =>
  list?.[indexOfCode(list, code)]?.description ?? code

export const codeOfIndex = (list?: List, index?: number | null): Code | null =>
  index === null || index === undefined || index === NO_SELECTION ? null : (list?.[index]?.code ?? null)

/** Returns the indices of the given codes, in the order of the list. */
export const indicesOfCodes = (list?: List, codes?: readonly Code[] | null): number[] =>
  list && codes ? list.flatMap(({ code }, index) => (codes.includes(code) ? [index] : [])) : []

/** Returns the codes at the given indices, in the order of the indices. */
export const codesOfIndices = (list?: List, indices?: readonly number[] | null): Code[] =>
  list && indices ? indices.flatMap(index => list[index]?.code ?? []) : []

export const referenceToCode = ({ code }: ReferenceEntry): Code => code
export const referenceToDescription = ({ description }: ReferenceEntry): string => description
