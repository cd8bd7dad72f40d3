import { dayjs } from '@core/dates/dayjs'
import { injectViewId } from '@platform/react/injectViewId'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import {
  CROSS_BUTTON_HIT_SLOP,
  SCHEDULE_ACTIVE_OPACITY,
  type SelectedSchedules,
  TIME_FORMAT,
  type Weekday
} from '../../../base/dates/autoRepost'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { SelectionRowLayout } from '../../../kit/layout/SelectionRowLayout'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

interface ScheduleProps {
  weekday: Weekday
  title: string
  data?: SelectedSchedules[Weekday]
  /** Without these two handlers, times can't be added or removed. */
  onAddSchedulePress?: (weekday: Weekday) => void
  onCrossButtonPress?: (weekday: Weekday, time: Date) => void
  isLast?: boolean
}

/** The repost times of one weekday, earliest first. */
export function Schedule({
  weekday,
  title,
  data,
  onAddSchedulePress,
  onCrossButtonPress,
  isLast = false
}: ScheduleProps) {
  const { autoRepost: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const name = title.replace(' ', '-')
  const times = (data?.scheduleTimes ?? [])
    .map(time => ({ time, text: dayjs(time).format(TIME_FORMAT) }))
    .sort((one, other) => one.text.localeCompare(other.text))
  return (
    <SelectionRowLayout
      id="schedules"
      title={title}
      description={times.length > 0 ? undefined : formatMessage({ id: 'auto_repost.no_schedule' })}
      addTitle={formatMessage({ id: 'auto_repost.schedule_add_time' })}
      onAddPress={onAddSchedulePress && (() => onAddSchedulePress(weekday))}
      isLast={isLast}
    >
      {times.length > 0 && (
        <View {...injectViewId(`schedules-content-container-${name}`)} style={styles.times}>
          {times.map(({ time, text }) => (
            <View key={text} {...injectViewId(`schedule-container-${name}`)} style={styles.time}>
              <Text id={`schedule-time-${name}`} type={Text.types.BodyRegular2}>
                {text}
              </Text>
              {onCrossButtonPress && (
                <Touchable
                  id={`schedule-cross-cta-${name}`}
                  accessibilityLabel={`${formatMessage({ id: 'common.removed' })}: ${title} ${text}`}
                  hitSlop={CROSS_BUTTON_HIT_SLOP}
                  activeOpacity={SCHEDULE_ACTIVE_OPACITY}
                  onPress={() => onCrossButtonPress(weekday, time)}
                >
                  <IconDorvelle
                    {...injectViewId(`schedule-cross-icon-${name}`)}
                    name={IconDorvelle.icons.Close}
                    style={styles.cross}
                  />
                </Touchable>
              )}
            </View>
          ))}
        </View>
      )}
    </SelectionRowLayout>
  )
}
