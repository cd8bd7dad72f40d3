import { waitFor } from '@testing-library/react-native'
import type { ReactTestInstance } from 'react-test-renderer'

/**
 * Waits until a query finds nothing. Use this instead of `expect` in `waitFor`, which prints the whole element at each
 * check while it is still there, and so blocks the app for seconds on a busy machine.
 */
export const waitUntilGone = (query: () => ReactTestInstance | ReactTestInstance[] | null): Promise<void> =>
  waitFor(() => {
    if ([query()].flat().some(Boolean)) throw new Error(`Still there: ${query}`)
  })
