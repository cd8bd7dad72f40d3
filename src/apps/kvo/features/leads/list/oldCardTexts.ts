import type { LeadRecord } from '@service/lead-management/LeadRecord'
import type { Locale } from '../../../base/constants/build'
import type { FormatMessage } from '../../../base/contexts/useLocalize'
import { formatTimeOrDate } from '../model/times'
import { joined, leadIntent, leadSubject, withoutSubject } from './cardTexts'

export const leadBody = (lead: LeadRecord): string => leadSubject(lead) || withoutSubject(lead)

export const leadCaption = (formatMessage: FormatMessage, lead: LeadRecord, locale: Locale): string =>
  joined(leadIntent(formatMessage, lead), formatTimeOrDate(lead.updatedOn, 'DD MMM YYYY', locale))
