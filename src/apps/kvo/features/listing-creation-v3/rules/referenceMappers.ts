import type { Lcv3Store } from '../store/Lcv3Store'
import type { StorePath } from '../store/paths'
import type { Option } from '../store/ReferenceData'
import { useCustomSelector, useLcv3Store } from '../store/useLcv3Store'
import type { ReferenceMapperName } from '../tables/names'

const none: readonly Option[] = []

export type ReferenceMapper = (children: readonly Option[], store: Lcv3Store) => readonly Option[]

export const ReferenceDataFunctions: Readonly<Partial<Record<ReferenceMapperName, ReferenceMapper>>> = {}

/** The options of a field, for the listing as it is now. */
export function useReferenceDataMapper(
  paths: readonly StorePath[] | undefined,
  name: ReferenceMapperName | undefined,
  children = none
): readonly Option[] {
  const store = useLcv3Store()
  useCustomSelector(paths)
  return (name && ReferenceDataFunctions[name]?.(children, store)) ?? children
}
