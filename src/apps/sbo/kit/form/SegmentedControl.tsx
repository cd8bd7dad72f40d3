import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Touchable } from '../press/Touchable'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'
import { ErrorLine } from './ErrorLine'
import { Label } from './Label'

interface SegmentedControlProps {
  values: readonly string[]
  selectedIndex?: number
  onPress: (index: number) => void
  label?: string
  labelStyle?: StyleProp<TextStyle>
  mandatory?: boolean
  disabled?: boolean
  errorMessage?: string | false
  displayVertical?: boolean
  /** Style of the box around the options. */
  containerStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
}

/** Control for selecting one of a few options, which are all visible. */
export function SegmentedControl({
  values,
  selectedIndex,
  onPress,
  label = '',
  labelStyle,
  mandatory,
  disabled = false,
  errorMessage = false,
  displayVertical = false,
  containerStyle,
  style
}: SegmentedControlProps) {
  const lines = disabled ? Colors.borderColor : Colors.visibility2nd
  const layoutStyles = displayVertical ? vertical : horizontal
  return (
    <View style={style}>
      {label ? <Label text={label} mandatory={mandatory} textStyle={labelStyle} style={styles.label} /> : null}
      <View
        role="radiogroup"
        aria-label={label || undefined}
        style={[
          layoutStyles.box,
          !displayVertical && { borderColor: errorMessage ? Colors.error : lines },
          containerStyle
        ]}
      >
        {values.map((value, index) => {
          const isSelected = index === selectedIndex
          const isLast = index === values.length - 1
          return (
            <Touchable
              key={value}
              role="radio"
              aria-checked={isSelected}
              disabled={disabled}
              onPress={() => onPress(index)}
              style={[
                layoutStyles.item,
                !displayVertical && !isLast && { borderRightWidth: 1, borderRightColor: lines },
                isSelected && layoutStyles.selected,
                disabled && layoutStyles.disabled,
                isSelected && disabled && layoutStyles.selectedDisabled
              ]}
            >
              <Text
                numberOfLines={displayVertical ? undefined : 1}
                adjustsFontSizeToFit={!displayVertical}
                style={[
                  styles.text,
                  disabled && layoutStyles.disabledText,
                  isSelected && !(disabled && !displayVertical) && layoutStyles.selectedText
                ]}
              >
                {value}
              </Text>
            </Touchable>
          )
        })}
      </View>
      {errorMessage ? <ErrorLine message={errorMessage} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  label: { marginBottom: 8 },
  text: { ...Fonts.weight500_14, textAlign: 'center', color: Colors.text }
})

const horizontal = StyleSheet.create({
  box: { flexDirection: 'row', borderWidth: 1, borderRadius: 3, overflow: 'hidden' },
  item: { flex: 1, minHeight: 44, justifyContent: 'center', paddingHorizontal: 4 },
  selected: { backgroundColor: Colors.visibility2nd },
  disabled: {},
  selectedDisabled: { backgroundColor: Colors.disabledBackground },
  disabledText: { color: Colors.black38 },
  selectedText: { color: Colors.white }
})

const vertical = StyleSheet.create({
  box: {},
  item: {
    minHeight: 44,
    justifyContent: 'center',
    marginBottom: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.borderColor
  },
  selected: { backgroundColor: Colors.visibility2nd },
  disabled: { opacity: 0.7 },
  selectedDisabled: {},
  disabledText: {},
  selectedText: { color: Colors.white87 }
})
