import { Pressable, StyleSheet } from 'react-native'
import { a11yLabel } from '../foundation/a11yLabel'
import type { Foundation } from '../foundation/createFoundation'
import { CalendarDaysOutline } from '../icons/CalendarDaysOutline'
import { CrossedSmallDeleteRemoveOutline } from '../icons/CrossedSmallDeleteRemoveOutline'
import { HitArea } from '../surface/HitArea'
import type { TextFieldFamily } from '../text-field/createTextField'
import type { DateRowProps } from './DateFieldProps'

const CLEAR_HIT_SLOP = 8

/**
 * Creates a row that shows the date as text. A press anywhere on the row opens the calendar. Keyboards and screen
 * readers use the buttons in the row.
 */
export function createDateRow({ Text }: Foundation, { TextField }: TextFieldFamily) {
  const { InputLayout } = TextField
  return function DateRow({
    text,
    placeholder,
    title,
    disabled,
    expanded,
    onToggle,
    onClear,
    testID,
    actionsTestIDs
  }: DateRowProps) {
    return (
      <InputLayout testID={testID} disabled={disabled} onPress={onToggle}>
        <Text
          testID={actionsTestIDs?.textInputValue}
          typography="body/xs"
          color={text && !disabled ? 'text/active/primary' : 'text/inactive/primary'}
          style={styles.text}
        >
          {text || placeholder}
        </Text>
        {text && onClear ? (
          <Pressable
            testID={actionsTestIDs?.clearIconId}
            role="button"
            aria-label={a11yLabel('clearDate')}
            hitSlop={CLEAR_HIT_SLOP}
            onPress={onClear}
          >
            <HitArea slop={CLEAR_HIT_SLOP} />
            <InputLayout.Icon>
              <CrossedSmallDeleteRemoveOutline />
            </InputLayout.Icon>
          </Pressable>
        ) : null}
        <Pressable
          role="button"
          aria-label={[title, text || placeholder].filter(Boolean).join(' ')}
          aria-expanded={expanded}
          disabled={disabled}
          onPress={onToggle}
        >
          <InputLayout.Icon testID={actionsTestIDs?.calendarIconId}>
            <CalendarDaysOutline />
          </InputLayout.Icon>
        </Pressable>
      </InputLayout>
    )
  }
}

const styles = StyleSheet.create({ text: { flex: 1, paddingVertical: 12, alignSelf: 'center' } })
