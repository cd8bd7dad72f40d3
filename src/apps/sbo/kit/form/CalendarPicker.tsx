import { getCalendarNames } from '@core/dates/getCalendarNames'
import { ContentSheet } from '@vimble/bottom-sheet/ContentSheet'
import { a11yLabel } from '@vimble/foundation/a11yLabel'
import { Calendar } from '@vimble/packages/shared-features/Calendar'
import { useId, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { translate } from '../../base/texts/translate'
import { Icon } from '../icons/Icon'
import { Touchable } from '../press/Touchable'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'
import { ErrorLine } from './ErrorLine'
import { Label } from './Label'
import { Selector } from './Selector'

interface CalendarPickerProps {
  title: string
  mandatory?: boolean
  /** The selected date. */
  currentDate?: Date | null
  onDateSelected: (date: Date) => void
  /** Without a handler, there is no clear button. */
  onPressClearIcon?: () => void
  minDate?: Date
  maxDate?: Date
  errorMessage?: string
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

const format = new Intl.DateTimeFormat('en-GB', { day: 'numeric', month: 'short', year: 'numeric' })

/** A date field that opens a calendar. */
export function CalendarPicker({
  title,
  mandatory,
  currentDate,
  onDateSelected,
  onPressClearIcon,
  errorMessage,
  disabled,
  style,
  ...limits
}: CalendarPickerProps) {
  const [isOpen, setOpen] = useState(false)
  const [names] = useState(() => getCalendarNames())
  const titleID = useId()
  const close = () => setOpen(false)
  const isClearable = !!currentDate && !!onPressClearIcon && !disabled
  return (
    <View style={[styles.field, style]}>
      <Label text={title} mandatory={mandatory} disabled={disabled} />
      <View>
        <Selector
          label={title}
          displayText={currentDate ? format.format(currentDate) : translate('choose_date')}
          displayTextStyle={!currentDate && styles.placeholder}
          hideIcon
          disabled={disabled}
          error={!!errorMessage}
          onPress={() => setOpen(true)}
          style={isClearable ? styles.clearable : styles.box}
        />
        <View style={styles.icons}>
          {isClearable ? (
            <Touchable aria-label={a11yLabel('clearDate')} onPress={onPressClearIcon} style={styles.clear}>
              <Icon iconName="close_1" style={styles.icon} />
            </Touchable>
          ) : null}
          <View style={styles.untouchable}>
            <Icon iconName="calendar" style={styles.icon} />
          </View>
        </View>
      </View>
      {errorMessage ? <ErrorLine message={errorMessage} /> : null}
      <ContentSheet isVisible={isOpen} titleID={titleID} onDismiss={close} scrollable style={styles.sheet}>
        <Text role="heading" nativeID={titleID} style={styles.title}>
          {title}
        </Text>
        <Calendar
          {...limits}
          standalone
          names={names}
          selectedDates={currentDate ? [currentDate] : []}
          onDatesChange={([date]) => {
            if (date) onDateSelected(date)
            close()
          }}
        />
      </ContentSheet>
    </View>
  )
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  placeholder: { color: Colors.placeholder },
  box: { paddingRight: 40 },
  clearable: { paddingRight: 84 },
  icons: {
    position: 'absolute',
    top: 0,
    right: 12,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'box-none'
  },
  clear: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  untouchable: { pointerEvents: 'none' },
  icon: { fontSize: 20, color: Colors.badgeGray },
  sheet: { padding: 16, borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: Colors.white },
  title: { ...Fonts.weight500_18, marginBottom: 12, color: Colors.text }
})
