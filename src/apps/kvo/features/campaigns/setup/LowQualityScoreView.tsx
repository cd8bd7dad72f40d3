import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation } from '@react-navigation/native'
import { Icon, Surface, Text } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { StyleSheet, View } from 'react-native'
import { promotedListingLearnMoreUrl } from '../../../base/addresses/pageUrls'
import { ListingVersion } from '../../../base/constants/listingCard'
import { EDIT_LISTING, WEB_VIEW } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { useConditionalNavigationToCreateListing } from '../../../kit/create-listing/useConditionalNavigationToCreateListing'
import { WarningIcon } from '../../../kit/icons/WarningIcon'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'

/** Advises the agent to improve the listing before it is promoted. */
export function LowQualityScoreView({ listing }: { listing: Listing }) {
  const { appState, features } = useStore()
  const { navigate } = useNavigation<ScreenNavigation>()
  const { navigateToCreateListingV3 } = useConditionalNavigationToCreateListing()
  const { formatMessage } = useLocalize()
  const uri = promotedListingLearnMoreUrl(appState.locale)
  const improve = () => {
    // Open the newest listing editor if the listing was created with it, or if the older one has been shut down.
    if (listing.version === ListingVersion.V3 || features.data['lcv2-sunset-app'] === true) {
      const headerTitle = formatMessage({ id: 'ad_product.edit_listing' })
      navigateToCreateListingV3({ id: listing.id, headerTitle, listingStatus: listing.statusCode })
    } else navigate(EDIT_LISTING, { listing })
  }
  return (
    <Surface
      {...injectViewId('low-quality-score-info')}
      backgroundColor="fill/warning/secondary"
      borderRadius="medium"
      style={styles.box}
    >
      <View style={styles.row}>
        <Icon icon={WarningIcon} width={24} height={24} color="icon/warning/primary" />
        <Text typography="label/m" style={styles.title}>
          {formatMessage({ id: 'low_quality_score' })}
        </Text>
      </View>
      <Text typography="body/s">{formatMessage({ id: 'promote_listing.low.quality.score.desc' })}</Text>
      {uri ? (
        <Text
          role="link"
          typography="label/s"
          underline
          onPress={() =>
            navigate(WEB_VIEW, {
              headerTitle: formatMessage({ id: 'promote_listing.promoted.listing' }),
              uri,
              useDefaultUserAgent: true
            })
          }
        >
          {formatMessage({ id: 'promote_listing.intro.learn.more' })}
        </Text>
      ) : null}
      <Button {...injectViewId('low-quality-score-action')} type="primary" onPress={improve}>
        <Button.Text>{formatMessage({ id: 'improve_quality_score' })}</Button.Text>
      </Button>
    </Surface>
  )
}

const styles = StyleSheet.create({
  box: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 }
})
