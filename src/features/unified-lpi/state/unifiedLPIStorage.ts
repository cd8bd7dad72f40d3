import { openPlainStore } from '@platform/plainStore'

export const LPI_ONBOARDING_SEEN_KEY = 'lpi_onboarding_seen'
export const COACHMARK_COMPLETED_KEY = 'lpi_coachmark_completed'

let store: ReturnType<typeof openPlainStore> | undefined
const open = () => {
  store ??= openPlainStore('unified-lpi')
  return store
}

/** Remembers what the agent has seen, across launches. */
export const unifiedLPIStorage = {
  isSet: (key: string) => open().get(key) === 'true',
  set: (key: string) => open().set(key, 'true')
}
