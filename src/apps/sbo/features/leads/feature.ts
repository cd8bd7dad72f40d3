import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { LEAD_MANAGEMENT } from '../../base/navigation/screenNames'
import type { Feature } from '../../kit/Feature'
import { lazyScreen } from '../../kit/lazyScreen'
import { SectionPlaceholder } from '../../kit/progress/SectionPlaceholder'
import { LEAD_DETAILS, LEAD_FILTER, LEAD_INTEREST_SHOWN_HISTORY, type LeadsRoutes } from './routes'
import { texts } from './texts'
import { useLeadsBarItem } from './useLeadsBarItem'

type LeadsTexts = typeof texts
declare module '../../base/texts/Texts' {
  interface Texts extends LeadsTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes extends LeadsRoutes {}
}

const LeadManagement = lazyComponent(
  async () => (await import('./inbox/LeadManagement')).LeadManagement,
  SectionPlaceholder
)
const LeadDetailsScreen = lazyScreen(
  'lead_management_lead_details',
  async () => (await import('./detail/LeadDetailsScreen')).LeadDetailsScreen
)
const LeadInterestShownHistory = lazyScreen(
  'lead_management_interest_shown_history',
  async () => (await import('./detail/LeadInterestShownHistory')).LeadInterestShownHistory
)
const LeadFilter = lazyScreen('leads_filter', async () => (await import('./filter/LeadFilter')).LeadFilter)

const split = (segment: string) => segment.split(',')

/** The agent's inbox of enquiries. */
export const leads: Feature = {
  texts,
  tabs: {
    [LEAD_MANAGEMENT]: {
      component: LeadManagement,
      screens: [],
      label: 'leads',
      testId: 'lead-management-tab',
      useBarItem: useLeadsBarItem
    }
  },
  rootScreens: {
    [LEAD_DETAILS]: { component: LeadDetailsScreen },
    [LEAD_INTEREST_SHOWN_HISTORY]: { component: LeadInterestShownHistory },
    [LEAD_FILTER]: { component: LeadFilter }
  },
  links: {
    [LEAD_DETAILS]: 'pro/v2/lead/:leadId',
    [LEAD_MANAGEMENT]: {
      path: 'pro/v2/leads/:unread?/:leadQuality?/:leadType?',
      parse: { leadQuality: split, leadType: split, role: split, source: split }
    }
  }
}
