import type { LeadRecord } from '@service/lead-management/LeadRecord'
import { memo } from 'react'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { getDateTime, leadBody } from './cardTexts'
import { LeadCardFrame } from './LeadCardFrame'

export interface LeadCardProps {
  lead: LeadRecord
  index?: number
  onPress: (lead: LeadRecord) => void
  onContact: (lead: LeadRecord) => void
}

/** Lead card in the Leads tab. */
export const LeadCardView = memo((props: LeadCardProps) => {
  const { formatMessage, locale } = useLocalize()
  const { lead } = props
  return <LeadCardFrame {...props} body={leadBody(formatMessage, lead)} time={getDateTime(lead, locale)} />
})
