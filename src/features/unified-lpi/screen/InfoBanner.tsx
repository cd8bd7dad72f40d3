import { getDayNames } from '@core/dates/names'
import { Text } from '@vimble/packages/insights'
import { Banner } from '@vimble/packages/insights/Banner'
import { useAtomValue } from 'jotai'
import { StyleSheet, View } from 'react-native'
import { OverviewCards } from '../enums'
import { buyerSearchSlotsAtom } from '../state/resultAtoms'
import { selectedCardAtom } from '../state/selectionAtoms'
import { useTexts } from '../texts/useTexts'

const days = ['SUNDAY', 'MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY']

/** Translates the name of a weekday. Returns an unknown name unchanged. */
const formatBuyerSearchDay = (dayOfWeek: string) => getDayNames()[days.indexOf(dayOfWeek.toUpperCase())] ?? dayOfWeek

/** Shortens "19:30:00" to "19:30". */
const formatBuyerSearchTime = (time: string) => time.slice(0, 5)

/** Shows when buyers search for homes like this one. */
export function InfoBanner() {
  const t = useTexts()
  const isOnImpressions = useAtomValue(selectedCardAtom) === OverviewCards.Impressions
  const slots = useAtomValue(buyerSearchSlotsAtom)
  if (!isOnImpressions || slots.length === 0) return null
  return (
    <Banner
      variant="informational"
      title={t('unifiedLPI.impressions_banner.title')}
      body={
        <View style={styles.body} testID="lpi-buyer-search">
          <Text typography="body/xs">{t('unifiedLPI.impressions_banner.intro')}</Text>
          {slots.map(({ dayOfWeek, startTime, endTime }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: slots may be identical, and never move
            <View key={`${dayOfWeek} ${startTime} ${index}`} style={styles.line}>
              <Text typography="body/xs">•</Text>
              <Text typography="body/xs" style={styles.text}>
                {`${formatBuyerSearchDay(dayOfWeek)}, ${formatBuyerSearchTime(startTime)} - ${formatBuyerSearchTime(endTime)}`}
              </Text>
            </View>
          ))}
          <Text typography="body/xs">{t('unifiedLPI.impressions_banner.outro')}</Text>
        </View>
      }
    />
  )
}

const styles = StyleSheet.create({
  body: { gap: 4 },
  line: { flexDirection: 'row', gap: 8 },
  text: { flexShrink: 1 }
})
