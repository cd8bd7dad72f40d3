import { useLocalize } from '../../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../../base/dates/formats'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { DurationInfoRow } from './DurationInfoRow'

interface BookedDaysProps {
  startDate: string | Date
  endDate: string | Date
}

/** First and last day of a booking. */
export function BookedDays({ startDate, endDate }: BookedDaysProps) {
  const { formatMessage, locale } = useLocalize()
  const formatDay = (day: string | Date) => formatISODateForCurrentLocale(day, 'DD MMM YYYY', locale)
  const { Calendar } = IconDorvelle.icons
  return (
    <>
      <DurationInfoRow
        testId="first-day"
        icon={Calendar}
        title={formatMessage({ id: 'featured_agent.booking.first_day' })}
        description={formatDay(startDate)}
      />
      <DurationInfoRow
        testId="last-day"
        icon={Calendar}
        title={formatMessage({ id: 'featured_agent.booking.last_day' })}
        description={formatDay(endDate)}
      />
    </>
  )
}
