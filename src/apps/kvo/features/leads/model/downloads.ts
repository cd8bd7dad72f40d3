import { dayjs } from '@core/dates/dayjs'
import { LeadTypeCodes } from '../../../base/constants/leads'

export const getStartDate = (days: string): string => dayjs().subtract(Number(days), 'day').startOf('day').toISOString()

export const getLeadType = (code: string): string =>
  code === LeadTypeCodes.All ? `${LeadTypeCodes.ListingLeads},${LeadTypeCodes.ProfileLeads}` : code
