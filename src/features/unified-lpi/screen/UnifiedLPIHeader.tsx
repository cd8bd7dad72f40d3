import { succeededOr } from '@core/results/Result'
import { HomeRoofHouseOutline } from '@vimble/icons/HomeRoofHouseOutline'
import { Image } from '@vimble/image'
import { Icon, Surface, Text } from '@vimble/packages/insights'
import { useAtomValue } from 'jotai'
import { StyleSheet, View, type ViewProps } from 'react-native'
import type { ListingMeta } from '../data/records'
import { listingMetaResultAtom } from '../state/resultAtoms'
import { type Texts, useTexts } from '../texts/useTexts'
import { HeaderLeft } from './HeaderLeft'

const unknown: ListingMeta = {}

function describeHome({ propertyTypeText, saleTypeText, beds, baths, floorArea }: ListingMeta, t: Texts) {
  const parts = [
    propertyTypeText,
    saleTypeText,
    // The service returns -1 bedrooms for studios.
    beds && beds > 0 ? t('unifiedLPI.header.beds', { count: beds }) : undefined,
    baths ? t('unifiedLPI.header.baths', { count: baths }) : undefined,
    floorArea
  ]
  return parts.filter(Boolean).join(' · ')
}

/** Shows the listing's photo and main facts. They load separately from the performance data. */
export function UnifiedLPIHeader({ onLayout }: Pick<ViewProps, 'onLayout'>) {
  const t = useTexts()
  const meta = succeededOr(useAtomValue(listingMetaResultAtom), unknown)
  const home = describeHome(meta, t)
  return (
    <Surface backgroundColor="fill/neutral/primary" onLayout={onLayout} testID="lpi-header">
      <HeaderLeft />
      <Surface backgroundColor="fill/neutral/secondary" style={styles.cover}>
        <Icon icon={HomeRoofHouseOutline} width={64} height={64} color="icon/active/secondary" />
        {meta.imageUrl ? (
          <Image
            source={meta.imageUrl}
            accessibilityLabel={t('unifiedLPI.header.photo')}
            contentFit="cover"
            style={StyleSheet.absoluteFill}
          />
        ) : null}
      </Surface>
      <View style={styles.facts}>
        <Text typography="title/s" role="heading" numberOfLines={2}>
          {meta.title ?? t('unifiedLPI.title')}
        </Text>
        {meta.price ? <Text typography="label/l">{meta.price}</Text> : null}
        {meta.address ? (
          <Text typography="body/s" color="text/active/secondary" numberOfLines={2}>
            {meta.address}
          </Text>
        ) : null}
        {home ? <Text typography="caption/m">{home}</Text> : null}
        {meta.daysOnMarket === undefined ? null : (
          <Text typography="caption/xs" color="text/active/secondary">
            {t('unifiedLPI.header.days_on_market', { count: meta.daysOnMarket })}
          </Text>
        )}
      </View>
    </Surface>
  )
}

const styles = StyleSheet.create({
  cover: { height: 184, alignItems: 'center', justifyContent: 'center' },
  facts: { padding: 16, gap: 4 }
})
