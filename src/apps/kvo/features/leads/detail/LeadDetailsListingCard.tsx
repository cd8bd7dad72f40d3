import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation } from '@react-navigation/native'
import { HomeDoorHouseOutline } from '@vimble/icons/HomeDoorHouseOutline'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { livePreviewOf } from '../../../base/addresses/pageUrls'
import { LEAD_MANAGEMENT_DETAILS_OTHER_CTA } from '../../../base/analytics/leadEvents'
import { Marketplaces } from '../../../base/constants/brands'
import { COUNTRY, Countries } from '../../../base/constants/build'
import { LEADS, WEB_VIEW } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { openURL } from '../../../kit/links/openURL'
import { useStore } from '../../../stores/StoreProvider'
import { LeadDetailsOtherCta } from '../model/leadEnums'
import { useLeadsMarketplace } from '../model/useLeadsMarketplace'
import { TextButton } from './TextButton'
import { useLeadDetailsAnalyticsData } from './useLeadDetailsAnalyticsData'

const marketplaceNames = { [Marketplaces.Kvo]: 'Kelvaro', [Marketplaces.Sbo]: 'Sembrio' }

/** Card with the listing that the enquirer asks about. */
export const LeadDetailsListingCard = observer(() => {
  const { data: lead } = useStore().leadsDetailService
  const marketplaces = useLeadsMarketplace(lead?.isCrossListingActive, lead?.marketplace)
  const { spacing } = useVimble()
  const { formatMessage, locale } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()
  const { sendAnalytics } = useLeadDetailsAnalyticsData()
  const { listingId, listingDetails } = lead ?? {}
  if (!listingDetails) return null

  const { typeCode, localizedTitle } = listingDetails
  const facts = [
    typeCode === 'SALE' || typeCode === 'RENT' ? formatMessage({ id: `lead.details.listing.${typeCode}` }) : '',
    listingId ? formatMessage({ id: 'lead.details.listing.id' }, { listingId }) : '',
    // Only show marketplace names in Malaysia, because every other market has a single marketplace.
    ...(COUNTRY === Countries.My ? marketplaces.map(marketplace => marketplaceNames[marketplace]) : [])
  ]
  const isOnKelvaro = marketplaces.includes(Marketplaces.Kvo)
  const openListing = () =>
    navigation.navigate(WEB_VIEW, {
      uri: livePreviewOf(locale, listingId),
      headerTitle: localizedTitle
    })
  const openLeads = () => {
    sendAnalytics(LEAD_MANAGEMENT_DETAILS_OTHER_CTA, { title: LeadDetailsOtherCta.Lead, otherCTA: true })
    openURL(LEADS, { listingId: String(listingId), timestamp: Date.now() })
  }
  return (
    <Surface
      {...injectViewId('lead-details-listing')}
      borderColor="border/active/secondary"
      borderWidth={1}
      borderRadius="medium"
      style={{ padding: spacing('x4'), gap: spacing('x2') }}
    >
      <View style={[styles.row, { gap: spacing('x2') }]}>
        <Icon icon={HomeDoorHouseOutline} width={12} height={12} />
        <Text typography="label/s" numberOfLines={2} style={styles.title}>
          {localizedTitle}
        </Text>
      </View>
      <Text {...injectViewId('lead-details-listing-facts')} typography="body/xs" color="text/active/secondary">
        {facts.filter(Boolean).join(' • ')}
      </Text>
      {listingId ? (
        <View style={[styles.row, { gap: spacing('x4') }]}>
          {isOnKelvaro && (
            <>
              <TextButton
                id="lead-details-listing-view"
                text={formatMessage({ id: 'lead.details.listing.view' })}
                onPress={openListing}
              />
              <Surface backgroundColor="fill/neutral/tertiary" style={styles.divider} />
            </>
          )}
          <TextButton
            id="lead-details-listing-leads"
            text={formatMessage({ id: 'lead.details.listing.leads' })}
            onPress={openLeads}
          />
        </View>
      ) : null}
    </Surface>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  divider: { width: 1, height: 20 }
})
