import { formatDateToDayMonth, formatISODateForCurrentLocale } from '../../../base/dates/formats'
import type { PastCampaign } from '../CampaignReportService'

export const startDateFormatter = (date: string): string => formatDateToDayMonth(date)

/** Formats the day on which the campaign ended early, or else its planned last day. */
export const stopDateFormatter = (endDate: string, stopDate?: string | null): string =>
  formatISODateForCurrentLocale(stopDate ?? endDate, 'DD MMM YYYY')

export const periodOf = ({ startDate, endDate, stopDate }: Pick<PastCampaign, 'startDate' | 'endDate' | 'stopDate'>) =>
  `${startDateFormatter(startDate)} - ${stopDateFormatter(endDate, stopDate)}`
