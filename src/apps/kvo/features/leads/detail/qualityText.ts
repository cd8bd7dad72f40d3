import type { LeadRecord } from '@service/lead-management/LeadRecord'
import type { TextId } from '../../../base/texts/Texts'

const texts: Partial<Record<string, TextId>> = {
  HOT: 'lead.details.quality.HOT',
  WARM: 'lead.details.quality.WARM',
  COLD: 'lead.details.quality.COLD',
  NEW: 'lead.details.quality.NEW',
  OLD: 'lead.details.quality.OLD'
}

export const qualityText = ({ leadInsights }: LeadRecord): TextId | undefined => texts[leadInsights?.leadQuality ?? '']
