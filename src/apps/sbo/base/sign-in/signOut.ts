import { deleteStoredFiles } from '@platform/files/clearFiles'
import { messaging } from '@platform/vendors/messaging'
import { clearCookies } from '@platform/web-pages/cookies'
import { CrashReporter } from '../services/CrashReporter'
import { SegmentAnalytics } from '../services/SegmentAnalytics'
import { KEY } from '../storage/KEY'
import { records } from '../storage/records'
import { deleteSignIn } from './storedSignIn'

let running: Promise<void> | undefined

async function deleteAgentData(): Promise<void> {
  await deleteSignIn()
  CrashReporter.setUser()
  SegmentAnalytics.clearUser()
  messaging.changeUser('')
  clearCookies()
  deleteStoredFiles()
  await records.multiRemove([
    KEY.user,
    KEY.hideSubWarning,
    KEY.listingsV3OnboardingTooltip,
    KEY.listingsV3RedDot,
    // Contains counts by agent ID, so remove it with the agent's data.
    KEY.displayStep1LocationDisclaimerCount
  ])
}

/** Signs the agent out and removes their data. Doesn't restart the app, so no screens may be open. */
export function signOut(): Promise<void> {
  running ??= deleteAgentData().finally(() => {
    running = undefined
  })
  return running
}
