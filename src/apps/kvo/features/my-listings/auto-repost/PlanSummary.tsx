import { useLocalize } from '../../../base/contexts/useLocalize'
import { getIsRecurring, SCHEDULES, type Weekday } from '../../../base/dates/autoRepost'
import { creditsText } from '../../../base/formats/creditsText'
import { numberWithCommas } from '../../../base/formats/numbers'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { formatDay } from './formatDay'
import { renderRecurringRow } from './RecurringRow'
import { Schedule } from './Schedule'
import { SectionLayout } from './SectionLayout'
import type { Plan } from './usePlan'

interface PlanSummaryProps {
  plan: Plan
  /** Cost of the remaining reposts, in credits. */
  repostCharge: number
  /** The cost without the discount, in credits. */
  originalTotal: number
  totalScheduleCount: number
  /** Credits that a running auto-repost has already used. Undefined for a new one. */
  spentCredit?: number
  /** Without a handler, the times can't be changed. */
  onEditPress?: () => void
}

/** Shows when and how often a listing will be reposted, and the cost. */
export function PlanSummary({
  plan,
  repostCharge,
  originalTotal,
  totalScheduleCount,
  spentCredit,
  onEditPress
}: PlanSummaryProps) {
  const { formatMessage, locale } = useLocalize()
  const { schedules, duration, recurring } = plan
  const weekdays = (Object.keys(SCHEDULES) as Weekday[]).filter(day => schedules[day]?.scheduleTimes.length)
  const isRunning = spentCredit !== undefined
  const { AdCredits, ArrowDoubleToTop, Calendar, Clock } = IconDorvelle.icons
  return (
    <>
      {!getIsRecurring(recurring) && (
        <SectionLayout
          id="auto-repost-time-schedules"
          title={formatMessage({ id: 'auto_repost.times' })}
          accessoryButtonTitle={onEditPress && formatMessage({ id: 'common.edit' })}
          onAccessoryButtonPress={onEditPress}
        >
          {weekdays.map((weekday, at) => (
            <Schedule
              key={weekday}
              weekday={weekday}
              title={formatMessage({ id: SCHEDULES[weekday].title })}
              data={schedules[weekday]}
              isLast={at === weekdays.length - 1}
            />
          ))}
        </SectionLayout>
      )}
      <SectionLayout id="auto-repost-summary" title={formatMessage({ id: 'auto_repost.summary' })}>
        {recurring &&
          renderRecurringRow(
            Clock,
            formatMessage({ id: 'auto_repost.reposted' }),
            formatMessage({ id: 'auto_repost.every_days' }, { days: recurring })
          )}
        {renderRecurringRow(
          Calendar,
          formatMessage({ id: 'auto_repost.start_date' }),
          formatDay(duration?.start, locale)
        )}
        {renderRecurringRow(Calendar, formatMessage({ id: 'end_date' }), formatDay(duration?.end, locale))}
        {renderRecurringRow(
          ArrowDoubleToTop,
          formatMessage({ id: isRunning ? 'auto_repost.reposts_left' : 'auto_repost.reposts' }),
          numberWithCommas(totalScheduleCount)
        )}
        {renderRecurringRow(
          AdCredits,
          formatMessage({ id: isRunning ? 'auto_repost.cost_left' : 'auto_repost.total_cost' }),
          creditsText(repostCharge, formatMessage),
          originalTotal > repostCharge ? numberWithCommas(originalTotal) : undefined
        )}
        {isRunning &&
          renderRecurringRow(
            AdCredits,
            formatMessage({ id: 'auto_repost.spent' }),
            creditsText(spentCredit, formatMessage)
          )}
      </SectionLayout>
    </>
  )
}
