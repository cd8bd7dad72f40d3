import { useNavigation, useRoute } from '@react-navigation/native'
import { type PropsWithChildren, type ReactNode, useEffect, useReducer, useState } from 'react'
import { ScreenErrorBoundary } from './ScreenErrorBoundary'

/**
 * Around each screen of a navigator: what it throws while it is drawn stays within it. It is drawn anew when the agent
 * comes back to it, or when it is to show something else.
 */
export function ScreenGuard({ children }: PropsWithChildren) {
  const navigation = useNavigation()
  const { params } = useRoute()
  const [attempt, drawAnew] = useReducer((count: number) => count + 1, 0)
  const [failure, setFailure] = useState<{ attempt: number; params: unknown }>()
  const hasFailed = failure?.attempt === attempt
  const isForOther = hasFailed && failure.params !== params
  useEffect(() => (hasFailed ? navigation.addListener('focus', drawAnew) : undefined), [hasFailed, navigation])
  useEffect(() => (isForOther ? drawAnew() : undefined), [isForOther])
  return (
    <ScreenErrorBoundary key={attempt} onError={() => setFailure({ attempt, params })}>
      {children}
    </ScreenErrorBoundary>
  )
}

/** The same as the `screenLayout` of a navigator. */
export const guardedScreen = ({ children }: { children: ReactNode }) => <ScreenGuard>{children}</ScreenGuard>
