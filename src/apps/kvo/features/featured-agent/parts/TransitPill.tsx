import { injectViewId } from '@platform/react/injectViewId'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '../../../kit/text/Text'
import { Colors } from '../../../kit/theme'
import type { FeaturedAgentSlot } from '../../../stores/featured-agent/FeaturedAgentSlot'

interface TransitPillProps {
  data: Pick<FeaturedAgentSlot, 'transitColors'>
  /** Style of each pill. */
  styles?: StyleProp<ViewStyle>
}

/** Codes of a station's train lines. */
export function TransitPill({ data: { transitColors }, styles: ownStyle }: TransitPillProps) {
  if (!transitColors) return null
  return (
    <View {...injectViewId('transit-pill-container')} style={styles.row}>
      {transitColors.map(({ code, color }, index) => (
        <View
          key={`transit-pill-item-${code}`}
          {...injectViewId('transit-pill-item')}
          style={[
            styles.pill,
            { backgroundColor: color },
            index === 0 && styles.first,
            index === transitColors.length - 1 && styles.last,
            ownStyle
          ]}
        >
          <Text id="transit-code" type={Text.types.Caption} style={styles.code}>
            {code}
          </Text>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  pill: { paddingHorizontal: 8, paddingVertical: 2 },
  first: { borderTopLeftRadius: 10, borderBottomLeftRadius: 10 },
  last: { borderTopRightRadius: 10, borderBottomRightRadius: 10 },
  code: { color: Colors.white }
})
