import { useNavigation, useRoute } from '@react-navigation/native'
import { type PropsWithChildren, type ReactNode, useEffect, useReducer, useState } from 'react'
import { ScreenErrorBoundary } from './ScreenErrorBoundary'

/**
 * Wraps each screen of a navigator, so that its rendering errors don't affect others. A failed screen renders again
 * when the agent comes back to it, or when its params change.
 */
export function ScreenGuard({ children }: PropsWithChildren) {
  const navigation = useNavigation()
  const { params } = useRoute()
  const [attempt, renderAgain] = useReducer((count: number) => count + 1, 0)
  const [failure, setFailure] = useState<{ attempt: number; params: unknown }>()
  const hasFailed = failure?.attempt === attempt
  const hasNewParams = hasFailed && failure.params !== params
  useEffect(() => (hasFailed ? navigation.addListener('focus', renderAgain) : undefined), [hasFailed, navigation])
  useEffect(() => (hasNewParams ? renderAgain() : undefined), [hasNewParams])
  return (
    <ScreenErrorBoundary key={attempt} onError={() => setFailure({ attempt, params })}>
      {children}
    </ScreenErrorBoundary>
  )
}

/** `ScreenGuard` as the `screenLayout` of a navigator. */
export const guardedScreen = ({ children }: { children: ReactNode }) => <ScreenGuard>{children}</ScreenGuard>
