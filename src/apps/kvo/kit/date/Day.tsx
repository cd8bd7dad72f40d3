import type { Dayjs } from '@core/dates/dayjs'
import { injectViewId } from '@platform/react/injectViewId'
import { selectedProps } from '@vimble/foundation/selectedProps'
import { View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../base/dates/formats'
import { Touchable } from '../press/Touchable'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

interface DayProps {
  id?: string
  day: Dayjs
  title: string
  onPress?: (day: Dayjs) => void
  isDisabled?: boolean
  isSelected?: boolean
  isStartOfSelection?: boolean
  isEndOfSelection?: boolean
  isStartOfWeek?: boolean
  isEndOfWeek?: boolean
  isEndOfRecurring?: boolean
}

/** One day in a calendar. Also renders the background of a selected range behind the day. */
export function Day({
  id,
  day,
  title,
  onPress,
  isDisabled = false,
  isSelected = false,
  isStartOfSelection = false,
  isEndOfSelection = false,
  isStartOfWeek = false,
  isEndOfWeek = false,
  isEndOfRecurring = false
}: DayProps) {
  const { dateRangeCalendar: styles } = useTheme()
  const { locale } = useLocalize()
  const viewId = (part: string) => injectViewId(id && `${id}-${part}`)
  const isEdge = isStartOfSelection || isEndOfSelection
  const renderIndicator = (side: 'left' | 'right', isEnd: boolean) => (
    <View
      {...viewId(`${side}-indicator-container`)}
      style={[styles.dayIndicatorContainer, !isEnd && styles.daySelectedIndicatorContainer]}
    />
  )
  return (
    <View {...viewId(isSelected ? 'container-selected' : 'container')} style={styles.dayContentContainer}>
      {isSelected && (
        <View style={styles.dayIndicatorsContainer}>
          {renderIndicator('left', isStartOfWeek || isStartOfSelection)}
          {renderIndicator('right', isEndOfWeek || isEndOfSelection)}
        </View>
      )}
      <View
        {...viewId('content-container')}
        style={[
          styles.dayContainer,
          isSelected && (isStartOfWeek || isEndOfWeek) && styles.daySelectedIndicatorContainer,
          isEdge && styles.dayEdgeOfSelectionContainer,
          isEndOfRecurring && styles.endOfRecurringContainer
        ]}
      >
        <Touchable
          id={id && `${id}-cta`}
          accessibilityLabel={formatISODateForCurrentLocale(day, 'D MMMM YYYY', locale)}
          {...selectedProps(isSelected)}
          disabled={isDisabled}
          style={styles.dayTouchableContainer}
          onPress={() => onPress?.(day)}
        >
          <Text
            id={id && `${id}-text`}
            type={Text.types.Button3}
            style={[
              styles.dayText,
              isEdge && styles.daySelectedText,
              isDisabled && styles.dayDisabledText,
              isEndOfRecurring && styles.endOfRecurringText
            ]}
          >
            {title}
          </Text>
        </Touchable>
      </View>
    </View>
  )
}
