import { formatDateToDayMonth, formatISODateForCurrentLocale } from '../../../base/dates/formats'
import type { PastCampaign } from '../CampaignReportService'

export const startDateFormatter = (date: string): string => formatDateToDayMonth(date)

/** The day on which it has ended, else the one on which it was to end. */
export const stopDateFormatter = (endDate: string, stopDate?: string | null): string =>
  formatISODateForCurrentLocale(stopDate ?? endDate, 'DD MMM YYYY')

export const periodOf = ({ startDate, endDate, stopDate }: Pick<PastCampaign, 'startDate' | 'endDate' | 'stopDate'>) =>
  `${startDateFormatter(startDate)} - ${stopDateFormatter(endDate, stopDate)}`
