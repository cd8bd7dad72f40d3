import type { LeadRecord } from '@service/lead-management/LeadRecord'
import type { Locale } from '../../../base/constants/build'
import type { FormatMessage } from '../../../base/contexts/useLocalize'
import { formatTimeOrDate } from '../model/times'
import { joinParts, leadIntent, leadSubject, subjectFallback } from './cardTexts'

export const leadBody = (lead: LeadRecord): string => leadSubject(lead) || subjectFallback(lead)

export const leadCaption = (formatMessage: FormatMessage, lead: LeadRecord, locale: Locale): string =>
  joinParts(leadIntent(formatMessage, lead), formatTimeOrDate(lead.updatedOn, 'DD MMM YYYY', locale))
