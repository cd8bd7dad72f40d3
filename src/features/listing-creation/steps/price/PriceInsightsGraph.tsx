import { transformCompactNumber } from '@core/translations/format'
import { CirclePlaceholderOnFill } from '@vimble/icons/CirclePlaceholderOnFill'
import { Divider, Icon, Surface, Text, useVimble } from '@vimble/packages/listing-creation'
import type { ColorToken } from '@vimble/theme/tokenPaths'
import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { priceUIAtom } from '../../fields/price/priceUIAtom'
import { useMember } from '../../fields/useMember'
import { useTexts } from '../../texts/useTexts'
import { markerOffset, measureBar, placeBar } from './placeBar'
import { useMoney } from './useMoney'

interface MarkerProps {
  label: string
  offset: number
  /** How far its label hangs below the bar, so that two do not cover each other. */
  length: number
  color?: ColorToken
}

function Marker({ label, offset, length, color = 'icon/active/primary' }: MarkerProps) {
  const vimble = useVimble()
  const line = { height: length, backgroundColor: vimble.color('border/inactive/primary') }
  return (
    <View style={[styles.marker, { transform: [{ translateX: offset }] }]}>
      <View style={[styles.line, line]} />
      <Icon icon={CirclePlaceholderOnFill} width={10} height={10} color={color} />
      <Surface backgroundColor="surface">
        <Text typography="caption/xs">{label}</Text>
      </Surface>
    </View>
  )
}

const marks = Array.from({ length: 15 }, (_, index) => `range-bar-${index}`)

/** Where the price stands among what was paid for similar homes. */
export function PriceInsightsGraph() {
  const t = useTexts()
  const money = useMoney()
  const { spacing, gradient, borderRadius, color } = useVimble()
  const [bar, setBar] = useState(measureBar(0))
  const hasEstimate = useMember(priceUIAtom, 'estimatedPrice') !== 0
  const difference = useMember(priceUIAtom, 'percentageDifference')
  const lowest = useMember(priceUIAtom, 'lowestTransactedPrice')
  const highest = useMember(priceUIAtom, 'highestTransactedPrice')
  const colours = hasEstimate ? (difference > 0 ? 'single/orange' : 'single/green') : 'double/greenBlue'

  return (
    <View style={{ gap: spacing('x3') }}>
      <Text typography="caption/xs">{t('price_insights_graph_caption')}</Text>
      <View style={styles.range}>
        <Text typography="caption/xs">{money(transformCompactNumber(lowest))}</Text>
        <Text typography="caption/xs">{money(transformCompactNumber(highest))}</Text>
      </View>
      <View style={styles.graph} onLayout={({ nativeEvent }) => setBar(measureBar(nativeEvent.layout.width))}>
        <Surface backgroundColor="fill/neutral/primary" borderRadius="medium" style={styles.bar} />
        <LinearGradient
          colors={gradient(colours) as unknown as LinearGradientProps['colors']}
          start={start}
          end={end}
          style={[styles.bar, { borderRadius: borderRadius('medium') }, placeBar(bar, difference, hasEstimate)]}
        >
          {!hasEstimate &&
            marks.map(name => (
              <View key={name} style={[styles.mark, { backgroundColor: color('border/pressed/primary') }]} />
            ))}
        </LinearGradient>
        <Marker label={t(hasEstimate ? 'estimated' : 'median')} offset={0} length={16} color="icon/inactive/primary" />
        <Marker label={t('your_price')} offset={markerOffset(bar, difference)} length={48} />
      </View>
      <Divider />
    </View>
  )
}

const start = { x: 0, y: 0 }
const end = { x: 1, y: 0 }

const styles = StyleSheet.create({
  range: { flexDirection: 'row', justifyContent: 'space-between' },
  graph: { height: 84 },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 12,
    overflow: 'hidden',
    flexDirection: 'row',
    justifyContent: 'space-evenly'
  },
  mark: { width: 1, height: '100%' },
  marker: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center' },
  line: { width: 1 }
})
