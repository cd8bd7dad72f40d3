import { Text } from '@vimble/packages/listing-creation'
import { BadgeSmall } from '@vimble/packages/listing-creation/Badge'
import { StyleSheet, View } from 'react-native'
import { PriceInsightsStatus } from '../store/states'
import { Skeleton } from './Skeleton'

export const IndicatorColors = { light: '#C1C9D2', dark: '#0D1011' } as const

interface DetailsProps {
  title: string
  /** Colour of the dot that marks this value in the graph. */
  indicatorColor?: string
  subtitle: string
  subTitleCaption?: string
  caption?: string
  status: PriceInsightsStatus
}

/** Shows one value of the price insights, such as the median price. */
export function Details({ title, indicatorColor, subtitle, subTitleCaption, caption, status }: DetailsProps) {
  const isProcessing = status === PriceInsightsStatus.Processing
  const isKnown = status === PriceInsightsStatus.Success
  return (
    <View style={styles.details}>
      {isProcessing ? (
        <Skeleton width="75%" height={22} />
      ) : (
        <View style={styles.title}>
          <Text typography="caption/s">{title}</Text>
          {indicatorColor && <View style={[styles.dot, { backgroundColor: indicatorColor }]} />}
        </View>
      )}
      {isKnown ? (
        <View style={styles.figure}>
          <Text typography="body/s">{subtitle}</Text>
          {subTitleCaption && (
            <BadgeSmall color="neutral" type="primary" borderColor="border/inactive/primary">
              <BadgeSmall.Text>{subTitleCaption}</BadgeSmall.Text>
            </BadgeSmall>
          )}
        </View>
      ) : (
        <Skeleton width="35%" height={22} animate={isProcessing} />
      )}
      {caption &&
        (isKnown ? (
          <Text typography="caption/xs" color="text/neutral/primary" style={styles.caption}>
            {caption}
          </Text>
        ) : (
          <Skeleton width="55%" height={22} animate={isProcessing} />
        ))}
    </View>
  )
}

const styles = StyleSheet.create({
  details: { gap: 8 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 12, height: 12, borderRadius: 6 },
  figure: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 4 },
  // Together with the gap between the rows, this leaves 4 points between the value and the caption.
  caption: { marginTop: -4 }
})
