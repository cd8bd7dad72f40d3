/*
 * Draws one row with a bullet, a name and a percentage, coloured by whether the home gained or
 * lost. Without the module, an overlay covers the row and screen readers skip it.
 */
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { Image } from '@vimble/packages/kelvaro/Image'
import { StyleSheet, View } from 'react-native'
import { blurOverlay } from '../../../kit/images/lexmire'

interface HEGWidgetTabsContentItemProps {
  name: string
  /** Whether the agent has the module. Otherwise, the row is blurred. */
  isSubscribed: boolean
  /** As a fraction: 0.05 is 5%. */
  value?: number
}

export function HEGWidgetTabsContentItem({ name, isSubscribed, value }: HEGWidgetTabsContentItemProps) {
  const { color, spacing } = useVimble()
  // Negative numbers bring their own sign, so only the others get a plus: 0.054 becomes "+5%",
  // -0.12 becomes "-12%" and 0 becomes "+0%". A missing value shows as a dash.
  const gain = value === undefined ? '–' : `${value < 0 ? '' : '+'}${Math.round(value * 100)}%`
  // The overlay comes last so that it is painted over the texts, and it takes its size from the
  // row.
  return (
    <View
      testID={isSubscribed ? 'lexmire-heg-row' : 'lexmire-heg-blurred-row'}
      aria-hidden={!isSubscribed}
      style={[styles.row, { gap: spacing('x2'), paddingVertical: spacing('x1') }]}
    >
      <View style={[styles.bullet, { backgroundColor: color('text/active/primary') }]} />
      <Text typography="body/xs" style={styles.name}>
        {name}
      </Text>
      <Text
        typography="label/s"
        color={value !== undefined && value < 0 ? 'text/error/primary' : 'text/success/primary'}
      >
        {gain}
      </Text>
      {!isSubscribed && (
        <Surface backgroundColor="fill/static/primary" style={StyleSheet.absoluteFill}>
          <Image source={blurOverlay} style={StyleSheet.absoluteFill} />
        </Surface>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  bullet: { width: 5, height: 5, borderRadius: 2.5 },
  name: { flex: 1 }
})
