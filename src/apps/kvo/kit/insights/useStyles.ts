import { useVimble } from '@vimble/packages/kelvaro'
import { useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { listingPerformanceStyles } from './listingPerformanceStyles'
import { unitInsightStyles } from './unitInsightStyles'

export const StyleType = {
  ListingPerformanceInsights: 'listingPerformanceInsights',
  UnitInsight: 'unitInsight'
} as const
export type StyleType = (typeof StyleType)[keyof typeof StyleType]

export type Vimble = ReturnType<typeof useVimble>

const sheets = {
  [StyleType.ListingPerformanceInsights]: (vimble: Vimble) => StyleSheet.create(listingPerformanceStyles(vimble)),
  [StyleType.UnitInsight]: (vimble: Vimble) => StyleSheet.create(unitInsightStyles(vimble))
}

/** Returns styles that several insights screens share. */
export function useStyles<T extends StyleType>(type: T): ReturnType<(typeof sheets)[T]> {
  const vimble = useVimble()
  return useMemo(() => sheets[type](vimble) as ReturnType<(typeof sheets)[T]>, [type, vimble])
}
