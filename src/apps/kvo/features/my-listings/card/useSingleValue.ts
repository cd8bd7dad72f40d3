import { comparer, computed } from 'mobx'
import { type DependencyList, useMemo } from 'react'

/**
 * A single value of the stores: the observer that reads it is drawn anew when the value changes, not whenever
 * something beside it does, or when it is read again and says the same.
 */
export function useSingleValue<T>(read: () => T, dependencies: DependencyList): T {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names them
  return useMemo(() => computed(read, { equals: comparer.structural }), dependencies).get()
}
