import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation } from '@react-navigation/native'
import type { LeadRecord } from '@service/lead-management/LeadRecord'
import { BelowFold } from '@vimble/foundation/BelowFold'
import { useLastShown } from '@vimble/foundation/useLastShown'
import { Surface, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { EntitlementProductKey, LdmFeatureKey } from '../../../base/constants/entitlements'
import { ADD_LABELS } from '../../../base/constants/screenNames'
import { useValue } from '../../../base/hooks/useValue'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { EntitlementGate } from '../../../kit/entitlement/EntitlementGate'
import { useEntitlement } from '../../../kit/entitlement/useEntitlement'
import { BackButton } from '../../../kit/header/BackButton'
import { NewServerErrorView } from '../../../kit/message/NewServerErrorView'
import { InfoModal } from '../../../kit/modal/InfoModal'
import { useStore } from '../../../stores/StoreProvider'
import { AccountManagerInfoModal } from '../../account-manager/offers'
import { LeadLabels } from '../labels/LeadLabels'
import { CollapsibleScrollView } from './CollapsibleScrollView'
import { ContactActionFloatingBar } from './ContactActionFloatingBar'
import { HeaderBar } from './HeaderBar'
import { HEADER_MAX_HEIGHT, HEADER_MAX_HEIGHT_NO_LEAD_QUALITY, HEADER_MIN_HEIGHT } from './headerHeights'
import { LeadDetailPlaceholder } from './LeadDetailPlaceholder'
import { LeadEnquirerDetails } from './LeadEnquirerDetails'
import { LeadEnquirerType } from './LeadEnquirerType'
import { LeadFeedback } from './LeadFeedback'
import { LeadInsight } from './LeadInsight'
import { LeadInterestedIn } from './LeadInterestedIn'
import { LeadMissing } from './LeadMissing'
import { LockedFeaturesCard } from './LockedFeaturesCard'
import { Preferences } from './Preferences'
import { qualityText } from './qualityText'
import { useLeadDetails } from './useLeadDetails'
import { useLockedFeatures } from './useLockedFeatures'

const productKey = EntitlementProductKey.LeadManagement

/** Details of one lead, with buttons to contact the enquirer. */
export const LeadsDetailScreen = observer(() => {
  const { lead, hasFailed, isMissing, load } = useLeadDetails()
  if (isMissing) return <LeadMissing />
  if (hasFailed) return <NewServerErrorView withNavBar onPressTryAgain={load} />
  return (
    <Surface
      {...injectViewId('lead-details')}
      // Use a different background while loading, because the grey placeholder would be invisible on the usual one.
      backgroundColor={lead ? 'fill/neutral/primary' : 'fill/neutral/secondary'}
      style={styles.screen}
    >
      {lead ? <LeadDetailsContent key={lead.leadId} lead={lead} /> : <Loading />}
    </Surface>
  )
})

function Loading() {
  const { top } = useSafeAreaInsets()
  return (
    <>
      <LeadDetailPlaceholder />
      <View style={[styles.back, { top }]}>
        <BackButton id="lead-details-loading-back" />
      </View>
    </>
  )
}

const LeadDetailsContent = observer(({ lead }: { lead: LeadRecord }) => {
  const { bottomModal, hideBottomModal } = useStore().leadsDetailService
  const { spacing } = useVimble()
  const { top } = useSafeAreaInsets()
  const navigation = useNavigation<ScreenNavigation>()
  const { hasEntitlement } = useEntitlement()
  const lockedFeatures = useLockedFeatures()
  const [isManagerShown, setManagerShown] = useState(false)
  const scrollY = useValue(new Animated.Value(0))
  const explanation = useLastShown(bottomModal.data, bottomModal.visible)

  const quality = hasEntitlement(productKey, LdmFeatureKey.LeadQuality) ? qualityText(lead) : undefined
  const height = quality ? HEADER_MAX_HEIGHT : HEADER_MAX_HEIGHT_NO_LEAD_QUALITY
  const closeManager = () => setManagerShown(false)
  return (
    <>
      <CollapsibleScrollView
        headerHeight={height - HEADER_MIN_HEIGHT}
        animatedScrollY={scrollY}
        contentContainerStyle={[styles.scrolled, { paddingTop: height + top }]}
      >
        <Surface
          backgroundColor="fill/neutral/secondary"
          style={[
            styles.content,
            { paddingVertical: spacing('x6'), paddingHorizontal: spacing('x4'), gap: spacing('x4') }
          ]}
        >
          <LeadEnquirerDetails />
          <EntitlementGate productKey={productKey} featureKey={LdmFeatureKey.LeadEnquirerType}>
            <LeadEnquirerType />
          </EntitlementGate>
          <LeadInterestedIn />
          <EntitlementGate productKey={productKey} featureKey={LdmFeatureKey.Label}>
            <LeadLabels labels={lead.labels} onEditPress={() => navigation.navigate(ADD_LABELS)} />
          </EntitlementGate>
          <Preferences />
          <BelowFold>
            <EntitlementGate productKey={productKey} featureKey={LdmFeatureKey.LeadInsights}>
              <LeadInsight />
            </EntitlementGate>
            {lockedFeatures.length > 0 && (
              <LockedFeaturesCard features={lockedFeatures} onCtaPress={() => setManagerShown(true)} />
            )}
            <LeadFeedback />
          </BelowFold>
        </Surface>
      </CollapsibleScrollView>
      <HeaderBar
        lead={lead}
        qualityText={quality}
        height={height}
        animatedScrollY={scrollY}
        onBackPress={navigation.goBack}
      />
      <ContactActionFloatingBar data={lead} />
      <InfoModal description="" {...explanation} visible={bottomModal.visible} hideBottomModal={hideBottomModal} />
      <AccountManagerInfoModal isVisible={isManagerShown} onClosePress={closeManager} onDismiss={closeManager} />
    </>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1 },
  back: { position: 'absolute', left: 8 },
  scrolled: { flexGrow: 1 },
  content: { flexGrow: 1, borderTopLeftRadius: 24, borderTopRightRadius: 24 }
})
