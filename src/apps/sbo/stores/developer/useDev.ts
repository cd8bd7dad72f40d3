import { createSharedState } from '../createSharedState'

interface Developer {
  /** Whether developer mode is on. */
  registered?: boolean
  register?: () => void
}

/** State of the developer mode. Only internal builds have a provider. */
export const [DevProvider, useDev] = createSharedState(({ value }: { value: Developer }) => value)
