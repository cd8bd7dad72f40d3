import { wasNeverSent } from '@core/network/mayHaveSucceeded'
import { useNavigation, useRoute } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { showAlert } from '../../../base/dialogs/showAlert'
import { ApolloHelper } from '../../../base/errors/ApolloHelper'
import { DeepLinkHandler } from '../../../base/links/DeepLinkHandler'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import { useLatestRequest } from '../../../base/requests/latestRequest'
import { translate } from '../../../base/texts/translate'
import { ActionButtonsFooter } from '../../../kit/ActionButtonsFooter'
import { Header } from '../../../kit/header/Header'
import { KeyboardAwareScrollView } from '../../../kit/KeyboardAwareScrollView'
import { RootView } from '../../../kit/RootView'
import { ScreenDataView } from '../../../kit/ScreenDataView'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import type { Listing } from '../../../stores/listings/Listing'
import { ListingName } from '../ListingName'
import { UpdateNotice } from '../UpdateNotice'
import { promotionFor } from './getUpgrade'
import type { SummaryParams } from './SummaryParams'
import { TotalDeduction } from './TotalDeduction'
import { UpgradeRow } from './UpgradeRow'
import { isCovered, isUpgrade, type Summary } from './upgradeSummary'
import { type LoadedSummary, useSummary } from './useSummary'

const priceOf = ({ amounts }: Summary) => amounts.map(({ deducted }) => deducted).join()

/** Returns a function that checks the price again, and only then closes the summary and confirms. */
function useConfirm(params: SummaryParams, { screenData, load }: ReturnType<typeof useSummary>) {
  const navigation = useNavigation()
  const ifLatest = useLatestRequest()
  const isPressed = useRef(false)
  const [isBusy, setBusy] = useState(false)

  async function confirm(shown: LoadedSummary) {
    if (isPressed.current) return
    isPressed.current = true
    setBusy(true)
    try {
      const { listings, summary } = await ifLatest(load())
      if (priceOf(summary) !== priceOf(shown.summary)) {
        void screenData.reload()
        ApolloHelper.handleError(translate('error_invalid_quote'))
      } else if (navigation.isFocused()) {
        navigation.goBack()
        params.confirmAction({ listingsData: isUpgrade(params) ? listings : undefined, gaCreditsObj: summary.credit })
        return
      }
    } catch (error) {
      if (!wasNeverSent(error)) ApolloHelper.handleError(ApolloHelper.getErrorMessage(error))
      else showAlert(translate('error_title'), translate('error_reason_no_connection'), [{ text: translate('ok') }])
    }
    isPressed.current = false
    setBusy(false)
  }
  return { isBusy, confirm }
}

function UpgradeHeader({ params, listings }: { params: SummaryParams; listings: readonly Listing[] }) {
  const { upgradeDuration = 0, upgradeDescription } = params
  const promotion = promotionFor(listings, upgradeDuration)
  return (
    <View style={styles.header}>
      <Text style={styles.title}>{translate('bulk_upgrade_confirm_header')}</Text>
      {promotion ? (
        <Text style={styles.text}>
          {`${translate('feature')} ${translate('upgradeHeaderWithPromoDesc', { duration: promotion })} `}
          <Text style={[styles.text, styles.replaced]}>
            {translate('upgradeHeaderWithPromoDesc', { duration: upgradeDuration })}
          </Text>
        </Text>
      ) : (
        <Text style={styles.text}>{upgradeDescription}</Text>
      )}
    </View>
  )
}

function Groups({ params, summary }: { params: SummaryParams; summary: Summary }) {
  const { isExtendListing, listings = [] } = params
  const names = listings.map(listing => <ListingName key={listing.id} listing={listing} />)
  return (
    <View>
      {names.length === 1 ? names : null}
      <Text style={styles.title}>
        {isExtendListing
          ? translate('extend_listing_desc', { count: listings.length || 1 })
          : translate('common_readvertise_subtitle')}
      </Text>
      {summary.groups.map(({ label, count, cost }) => (
        <View key={label} style={styles.group}>
          <Text style={[styles.text, styles.label]}>
            {translate('listing_label_template', { count, label: translate(label) })}
          </Text>
          <Text style={styles.cost}>{cost}</Text>
        </View>
      ))}
      {names.length > 1 ? <View style={styles.names}>{names}</View> : null}
    </View>
  )
}

/** Shows the cost of an action before it is carried out. */
export function QuoteSummary() {
  const navigation = useNavigation()
  const { params } = useRoute<ScreenRoute<'Confirmation'>>().params
  const quoted = useSummary(params)
  const { isBusy, confirm } = useConfirm(params, quoted)
  return (
    <RootView enforcedBottomInset>
      <DeepLinkHandler onReceived={navigation.goBack} />
      <Header navigation={navigation} title={params.headerTitle} testId="quote-summary" />
      <ScreenDataView screenData={quoted.screenData}>
        {shown => {
          const { listings, summary } = shown
          const sourceListing = listings.find(({ id }) => id === params.listingId)
          const listingsData = isUpgrade(params) ? listings : undefined
          return (
            <>
              {listingsData ? <UpgradeHeader params={params} listings={listingsData} /> : null}
              <KeyboardAwareScrollView style={styles.body} contentContainerStyle={styles.content}>
                {sourceListing ? <UpdateNotice listing={sourceListing} /> : null}
                {listingsData?.map(listing => (
                  <UpgradeRow key={listing.id} listing={listing} duration={params.upgradeDuration ?? 0} />
                )) ?? <Groups params={params} summary={summary} />}
              </KeyboardAwareScrollView>
              <TotalDeduction amounts={summary.amounts} />
              <ActionButtonsFooter
                firstButtonRemove
                secondButtonTitle={translate('confirm')}
                secondButtonDisabled={listings.length === 0 || !isCovered(summary)}
                secondButtonOnPress={() => void confirm(shown)}
                price={priceOf(summary)}
                loading={isBusy}
              />
            </>
          )
        }}
      </ScreenDataView>
    </RootView>
  )
}

const styles = StyleSheet.create({
  header: { gap: 8, padding: 16, paddingBottom: 8 },
  body: { flex: 1 },
  content: { padding: 16 },
  title: { ...Fonts.weight500_16, lineHeight: 24, color: Colors.text },
  text: { ...Fonts.weight300_14, lineHeight: 20, color: Colors.text },
  replaced: { color: Colors.disabledMode, textDecorationLine: 'line-through' },
  group: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, paddingVertical: 12 },
  label: { flexShrink: 1 },
  names: { marginTop: 12, paddingTop: 16, borderTopWidth: 1, borderTopColor: Colors.divider },
  cost: { ...Fonts.weight500_14, lineHeight: 20, color: Colors.text }
})
