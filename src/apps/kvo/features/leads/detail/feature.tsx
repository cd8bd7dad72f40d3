import type { LeadLabel } from '@service/lead-management/LeadRecord'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import {
  ADD_LABELS,
  CREATE_LABELS,
  LEADS_DETAIL,
  LEADS_DETAIL_HISTORY_INTEREST_SHOWN_INFO,
  LEADS_MANAGE_LABELS
} from '../../../base/constants/screenNames'
import type { Feature } from '../../../kit/Feature'
import type { LabelsService } from '../labels/LabelsService'
import { en } from './texts/en'
import { th } from './texts/th'

type DetailTexts = typeof en
declare module '../../../base/texts/Texts' {
  interface Texts extends DetailTexts {}
}
declare module '../../../stores/Stores' {
  interface Stores {
    leadLabels: LabelsService
  }
}
declare module '../../../base/navigation/Routes' {
  interface Routes {
    /** `origin` says where the agent opened the lead, for analytics. */
    [LEADS_DETAIL]: { leadId: string; origin?: string }
    [LEADS_DETAIL_HISTORY_INTEREST_SHOWN_INFO]: undefined
    [ADD_LABELS]: undefined
    /** Label to edit. Without a label, the screen creates a new one. */
    [CREATE_LABELS]: { label?: LeadLabel } | undefined
    [LEADS_MANAGE_LABELS]: undefined
  }
}

const Stack = lazyComponent(async () => (await import('./LeadsDetailStack')).LeadsDetailStack)
const ManageLabels = lazyComponent(
  async () => (await import('../labels/LeadsManageLabelsScreen')).LeadsManageLabelsScreen
)
const CreateLabels = lazyComponent(
  async () => (await import('../labels/LeadsCreateLabelsScreen')).LeadsCreateLabelsScreen
)

/** Feature module with the lead details and the label screens. */
export const leadDetail: Feature = {
  texts: { en, th },
  mainScreens: {
    [LEADS_DETAIL]: { component: Stack, title: 'leads.lead' },
    // Register the label screens outside the stack, too, because the Leads tab opens them without a lead.
    [LEADS_MANAGE_LABELS]: { component: ManageLabels, title: 'lead.menu.labels' },
    [CREATE_LABELS]: { component: CreateLabels, title: 'lead.labels.create' }
  },
  pageViews: { [LEADS_DETAIL]: 'Lead Details', [LEADS_MANAGE_LABELS]: 'Lead Labels' },
  stores: {
    leadLabels: {
      make: root => {
        const { LabelsService } = require('../labels/LabelsService') as typeof import('../labels/LabelsService')
        return new LabelsService(root.auth, root.appState, root)
      }
    }
  }
}
