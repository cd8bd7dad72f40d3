import { useLocalize } from '../../../base/contexts/useLocalize'
import { LeadCardFrame } from './LeadCardFrame'
import type { LeadCardProps } from './LeadCardView'
import { leadBody, leadCaption } from './oldCardTexts'

/** Lead card on the home screen. */
export function LeadCardViewOld(props: LeadCardProps) {
  const { formatMessage, locale } = useLocalize()
  const { lead } = props
  return (
    <LeadCardFrame id="home-lead" {...props} body={leadBody(lead)} caption={leadCaption(formatMessage, lead, locale)} />
  )
}
