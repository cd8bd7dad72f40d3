import { useMemo } from 'react'
import { type Analytics, createAnalytics } from '../analytics/createAnalytics'
import { useSegment } from '../contexts/useSegment'

/** The senders of the app's areas. */
export function useAnalytics(): Analytics {
  const segment = useSegment()
  return useMemo(() => createAnalytics(segment), [segment])
}
