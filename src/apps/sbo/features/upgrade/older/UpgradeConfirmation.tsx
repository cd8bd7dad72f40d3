import { useNavigation, useRoute } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { referenceData } from '../../../base/codes/referenceData'
import { DeepLinkHandler } from '../../../base/links/DeepLinkHandler'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import type { UPGRADE_CONFIRMATION } from '../../../base/navigation/screenNames'
import { getListingOrAdCreditLabel } from '../../../base/quotes/creditLabels'
import { deductionOf, isPublishedByPurchase } from '../../../base/quotes/purchaseOf'
import { translate } from '../../../base/texts/translate'
import { ActionButtonsFooter } from '../../../kit/ActionButtonsFooter'
import { Header } from '../../../kit/header/Header'
import { KeyboardAwareScrollView } from '../../../kit/KeyboardAwareScrollView'
import { RootView } from '../../../kit/RootView'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { useUser } from '../../../stores/user/useUser'
import { amountsOf } from '../amountsOf'
import type { ConfirmationParams } from '../ConfirmationParams'
import { ListingName } from '../ListingName'
import { TotalDeduction } from '../summary/TotalDeduction'
import { isPremium } from '../tier/photos'
import { UpgradeConfirmationItems } from './UpgradeConfirmationItems'

function Content({ listing, selectedOption, willRenew }: ConfirmationParams) {
  const isCreditFlattening = useUser().user?.featureToggle?.isCreditFlattening
  const deduction = deductionOf(selectedOption, listing, isCreditFlattening)
  if (!deduction) return null
  const { listingCost, paysForListing, quoteIds } = deduction
  const isFeatured = listing.listingProduct?.code === referenceData.productCodes.featured
  const endsTier = isFeatured && !isPublishedByPurchase(listing) && isPremium(selectedOption)
  const texts = {
    tier: selectedOption.selectedPremiumPlus ? translate('premiumPlus') : selectedOption.title,
    count: listingCost,
    listingOrAd: getListingOrAdCreditLabel(isCreditFlattening)
  }
  return (
    <>
      <View style={styles.header}>
        <ListingName listing={listing} />
        <Text role="heading" style={styles.title}>
          {translate('upgrade_confirmation_header')}
        </Text>
        <Text style={styles.text}>
          {quoteIds.length === 0
            ? translate('reactivate_free_confirmation_desc', texts)
            : translate(paysForListing ? 'reactivate_expired_confirmation_desc' : 'upgrade_confirmation_desc', texts)}
        </Text>
        {endsTier ? <Text style={styles.text}>{translate('upgrade_confirmation_ends_tier')}</Text> : null}
        {willRenew ? <Text style={styles.text}>{translate('auto_upgrade_confirmation')}</Text> : null}
      </View>
      <KeyboardAwareScrollView style={styles.body} contentContainerStyle={styles.content}>
        <UpgradeConfirmationItems option={selectedOption} deduction={deduction} />
      </KeyboardAwareScrollView>
      <TotalDeduction amounts={amountsOf(deduction, isCreditFlattening)} />
    </>
  )
}

/** Asks the agent to confirm a tier. The previous screen then buys it. */
export function UpgradeConfirmation() {
  const navigation = useNavigation()
  const { params } = useRoute<ScreenRoute<typeof UPGRADE_CONFIRMATION>>().params
  const isPressed = useRef(false)
  const [isBusy, setBusy] = useState(false)
  const confirmSubmit = () => {
    if (isPressed.current) return
    isPressed.current = true
    setBusy(true)
    navigation.goBack()
    params.confirmAction()
  }
  return (
    <RootView enforcedBottomInset>
      <DeepLinkHandler onReceived={navigation.goBack} />
      <Header
        navigation={navigation}
        title={params.headerTitle}
        headerLeftIcon="chevron_left"
        testId="upgrade-confirmation"
      />
      <Content {...params} />
      <ActionButtonsFooter
        firstButtonRemove
        secondButtonTitle={translate('confirm')}
        secondButtonOnPress={confirmSubmit}
        loading={isBusy}
      />
    </RootView>
  )
}

const styles = StyleSheet.create({
  header: { gap: 8, padding: 16 },
  title: { ...Fonts.weight500_20, color: Colors.text },
  text: { ...Fonts.weight300_16, lineHeight: 24, color: Colors.text },
  body: { flex: 1 },
  content: { paddingHorizontal: 16 }
})
