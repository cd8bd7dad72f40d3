import { openPlainStore } from '@platform/storage/plainStore'

export const LPI_ONBOARDING_SEEN_KEY = 'lpi_onboarding_seen'
export const COACHMARK_COMPLETED_KEY = 'lpi_coachmark_completed'

let store: ReturnType<typeof openPlainStore> | undefined
const open = () => {
  store ??= openPlainStore('unified-lpi')
  return store
}

/** Stores on the phone what the agent has already seen or done, such as the tour. */
export const unifiedLPIStorage = {
  isSet: (key: string) => open().get(key) === 'true',
  set: (key: string) => open().set(key, 'true')
}
