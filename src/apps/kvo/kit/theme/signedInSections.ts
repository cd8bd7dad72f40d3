import { accountSections } from './sections/account'
import { adProductSections } from './sections/adProducts'
import { controlSections } from './sections/controls'
import { dashboardSections } from './sections/dashboard'
import { feedbackSections } from './sections/feedback'
import { frameSections } from './sections/frames'
import { listingSections } from './sections/listings'

/** Styles needed only after the agent has signed in. */
export const signedInSections = {
  ...controlSections,
  ...frameSections,
  ...feedbackSections,
  ...accountSections,
  ...listingSections,
  ...adProductSections,
  ...dashboardSections
}
