import { translate } from '../../../base/texts/translate'
import type { Lead } from '../../../stores/leads/Lead'
import { InterestHistoryList } from './InterestHistoryList'
import { Section } from './Section'

export const InterestHistory = ({ lead }: { lead: Lead }) => (
  <Section
    title={translate('lead_management_history_of_interest')}
    info={{
      title: translate('lead_management_interest_shown_history'),
      message: translate('lead_management_interest_shown_history_description'),
      testID: 'lm-lead-history-of-interest-info-button'
    }}
  >
    <InterestHistoryList lead={lead} numberOfHistoriesShown={5} showViewMore />
  </Section>
)
