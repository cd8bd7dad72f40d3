import { StyleSheet, View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { Touchable } from '../../../kit/press/Touchable'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import type { DurationEntry } from '../tier/constructDurationValue'

interface SegmentedFeatureDurationProps {
  values: readonly DurationEntry[]
  selectedIndex?: number
  onPress: (index: number) => void
  /** Whether the featured tier is selected. */
  selectedTier?: boolean | null
  disabled?: boolean
}

/** Control for selecting how long a listing is featured. */
export function SegmentedFeatureDuration({
  values,
  selectedIndex,
  onPress,
  selectedTier,
  disabled = false
}: SegmentedFeatureDurationProps) {
  const borderColor = disabled ? Colors.disabledMode : Colors.text
  return (
    <View role="radiogroup" aria-label={translate('feature_duration')} style={[styles.row, { borderColor }]}>
      {values.map(({ quoteId, productDuration, productPromoDuration }, index) => {
        const isSelected = Boolean(selectedTier) && index === selectedIndex
        const color = isSelected ? Colors.white : disabled ? Colors.disabledMode : Colors.text
        return (
          <Touchable
            key={quoteId}
            role="radio"
            aria-checked={isSelected}
            disabled={disabled}
            onPress={() => onPress(index)}
            style={[styles.segment, index > 0 && { borderLeftWidth: 1, borderColor }, isSelected && styles.selected]}
          >
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              style={[
                styles.text,
                { color },
                isSelected && styles.bold,
                productPromoDuration && !isSelected && !disabled ? styles.promotion : null
              ]}
            >
              {productDuration}
            </Text>
            {productPromoDuration ? (
              <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.regular, { color }]}>
                {productPromoDuration}
              </Text>
            ) : null}
          </Touchable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderWidth: 1, borderRadius: 4, overflow: 'hidden' },
  segment: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'center',
    columnGap: 8,
    minHeight: 44,
    paddingHorizontal: 4,
    backgroundColor: Colors.white
  },
  selected: { backgroundColor: Colors.feature },
  text: { ...Fonts.weight500_16 },
  bold: { ...Fonts.weight700_16 },
  promotion: { ...Fonts.weight700_16, color: Colors.error },
  regular: { ...Fonts.weight300_14, textDecorationLine: 'line-through' }
})
