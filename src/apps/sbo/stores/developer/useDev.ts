import { createSharedState } from '../createSharedState'

interface Developer {
  /** Developer mode is on. */
  registered?: boolean
  register?: () => void
}

/** Whether a tester has turned developer mode on. Only internal builds have a provider. */
export const [DevProvider, useDev] = createSharedState(({ value }: { value: Developer }) => value)
