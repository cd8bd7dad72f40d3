import { useMemo } from 'react'
import { type Analytics, createAnalytics } from '../analytics/createAnalytics'
import { useSegment } from '../contexts/useSegment'

/** Returns the functions that send analytics events, for all areas of the app. */
export function useAnalytics(): Analytics {
  const segment = useSegment()
  return useMemo(() => createAnalytics(segment), [segment])
}
