import type { Marketplace } from '@service/wrapper-listings/Marketplace'
import { PlusAddSmallOutline } from '@vimble/icons/PlusAddSmallOutline'
import { Text, useVimble } from '@vimble/packages/listing-creation'
import { Button } from '@vimble/packages/listing-creation/Button'
import { ScrollView, StyleSheet, View } from 'react-native'
import { noData, noLeads } from '../../../gallery/views/pictures'
import { useTexts } from '../../../texts/useTexts'
import { creditLabelKey } from '../../platforms/creditTexts'
import { marketplaceDisplays } from '../../platforms/marketplaces'
import type { PlatformPostingOption } from '../../platforms/optionAtoms'

interface MarketplaceNotSelectedProps {
  marketplace: Marketplace
  onPostListing?: (marketplace: Marketplace) => void
  platformOptions: readonly PlatformPostingOption[]
}

/** Shown instead of the preview if the agent hasn't selected this marketplace. */
export function MarketplaceNotSelected({ marketplace, onPostListing, platformOptions }: MarketplaceNotSelectedProps) {
  const t = useTexts()
  const { spacing } = useVimble()
  const name = { marketplace: t(marketplaceDisplays[marketplace].titleKey) }
  const option = platformOptions.find(({ brand }) => brand === marketplace)
  const content = [styles.content, { padding: spacing('x8'), gap: spacing('x3') }]
  if (option?.error) {
    return (
      <ScrollView contentContainerStyle={content}>
        {noData}
        <Text typography="label/m" style={styles.centred}>
          {t('preview_marketplace_preview_unavailable', name)}
        </Text>
      </ScrollView>
    )
  }
  const cost = option?.productCost || 1
  const creditType = option?.creditTypeKey ? t(creditLabelKey(option.creditTypeKey, cost)) : 'Ad Credits'
  return (
    <ScrollView contentContainerStyle={content}>
      {noLeads}
      <Text typography="label/l" style={styles.centred}>
        {t('preview_marketplace_not_listed', name)}
      </Text>
      <Text typography="body/xs" color="text/active/secondary" style={styles.centred}>
        {t('preview_marketplace_not_listed_description', { cost, creditType })}
      </Text>
      <View style={styles.button}>
        <Button onPress={() => onPostListing?.(marketplace)}>
          <Button.Icon>
            <PlusAddSmallOutline />
          </Button.Icon>
          <Button.Text>{t('preview_marketplace_post_listing', name)}</Button.Text>
        </Button>
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  centred: { textAlign: 'center' },
  button: { width: '100%', maxWidth: 480 }
})
