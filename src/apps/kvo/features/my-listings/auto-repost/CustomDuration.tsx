import { observer } from 'mobx-react-lite'
import { SupportedLocales } from '../../../base/constants/build'
import { useLocalize } from '../../../base/contexts/useLocalize'
import {
  type Duration,
  IS_TABS_UI_AVAILABLE,
  SCHEDULES,
  type SelectedSchedules,
  type Weekday
} from '../../../base/dates/autoRepost'
import { SelectionRowLayout } from '../../../kit/layout/SelectionRowLayout'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { formatDay } from './formatDay'
import { Schedule } from './Schedule'
import { SectionLayout } from './SectionLayout'

interface CustomDurationProps {
  schedules: SelectedSchedules
  onScheduleCrossPress: (weekday: Weekday, time: Date) => void
  onAddSchedulePress: (weekday: Weekday) => void
  onAddDatePress: () => void
  duration?: Duration
}

const weekdays = Object.keys(SCHEDULES) as Weekday[]

/** Lets the agent select the weekdays and times at which a listing is reposted. */
export const CustomDuration = observer(
  ({ schedules, onScheduleCrossPress, onAddSchedulePress, onAddDatePress, duration }: CustomDurationProps) => {
    const { appState } = useStore()
    const { autoRepost: styles } = useTheme()
    const { formatMessage } = useLocalize()
    const { locale } = appState
    return (
      <>
        <SectionLayout
          id="auto-repost-select-time-schedules-section"
          title={formatMessage({ id: 'auto_repost.select_days_and_time' })}
          titleStyle={locale === SupportedLocales.Th && styles.thaiTitle}
        >
          {weekdays.map(weekday => (
            <Schedule
              key={weekday}
              weekday={weekday}
              title={formatMessage({ id: SCHEDULES[weekday].title })}
              data={schedules[weekday]}
              onAddSchedulePress={onAddSchedulePress}
              onCrossButtonPress={onScheduleCrossPress}
              isLast={weekday === 'SUNDAY'}
            />
          ))}
        </SectionLayout>
        {IS_TABS_UI_AVAILABLE && (
          <SectionLayout
            id="auto-repost-select-date-section"
            title={formatMessage({ id: 'auto_repost.select_duration_section_title' })}
          >
            <SelectionRowLayout
              id="dates"
              items={[
                {
                  title: formatMessage({ id: 'auto_repost.start_date' }),
                  description: formatDay(duration?.start, locale)
                },
                { title: formatMessage({ id: 'end_date' }), description: formatDay(duration?.end, locale) }
              ]}
              addTitle={formatMessage({ id: 'common.edit' })}
              onAddPress={onAddDatePress}
              isLast
            />
          </SectionLayout>
        )}
      </>
    )
  }
)
