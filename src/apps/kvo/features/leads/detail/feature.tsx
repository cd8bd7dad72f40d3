import type { LeadLabel } from '@service/lead-management/LeadRecord'
import { ADD_LABELS, CREATE_LABELS, LEADS_DETAIL, LEADS_MANAGE_LABELS } from '../../../base/constants/screenNames'
import type { Feature } from '../../../kit/Feature'

declare module '../../../base/navigation/Routes' {
  interface Routes {
    /** `origin` names the place from which the agent opens the lead, for analytics. */
    [LEADS_DETAIL]: { leadId: string; origin?: string }
    [ADD_LABELS]: undefined
    /** With a label, that one is changed. */
    [CREATE_LABELS]: { label?: LeadLabel } | undefined
    [LEADS_MANAGE_LABELS]: undefined
  }
}

/** The open lead, and the labels of leads. */
export const leadDetail: Feature = {}
