import { comparer, computed } from 'mobx'
import { type DependencyList, useMemo } from 'react'

/** Reads a single value from the stores, so that the observer only rerenders when that value changes. */
export function useSingleValue<T>(read: () => T, dependencies: DependencyList): T {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller passes the dependencies
  return useMemo(() => computed(read, { equals: comparer.structural }), dependencies).get()
}
