import { serviceAddress, settings } from '@platform/build/settings'
import { injectViewId } from '@platform/react/injectViewId'
import { Icon, useVimble } from '@vimble/packages/kelvaro'
import { Video } from '@vimble/video/Video'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Platform } from '../../../kit/theme/Platform'
import type { ListingId } from '../../../stores/listings/Listing'
import { ScreenName, VL_AUTOMATION_IDS, vLIntroductionConfig } from '../config'
import { DocumentGuidelines } from '../parts/DocumentGuidelines'
import { List } from '../parts/List'
import { VLWrapper } from '../parts/VLWrapper'

interface VLIntroductionScreenProps {
  listingId: ListingId
  navigation: { navigate: (screen: ScreenName, params: { listingId: ListingId }) => void }
}

const videoUrl = settings.verifiedListingVideo || `${serviceAddress('pictures')}/film/tour.mp4`

/** Benefits and requirements of a listing's verification. */
export function VLIntroductionScreen({ listingId, navigation }: VLIntroductionScreenProps) {
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const { verifiedListingsInfo, preVerificationStep } = vLIntroductionConfig
  const start = {
    testId: VL_AUTOMATION_IDS.NEXT_BUTTON,
    label: formatMessage({ id: 'vl.application.header.get-started' }),
    onPress: () => navigation.navigate(ScreenName.Verification, { listingId })
  }
  return (
    <VLWrapper actions={[start]}>
      <View {...injectViewId(VL_AUTOMATION_IDS.MODAL_CONTENT_VERIFICATION)}>
        <Video
          source={{ uri: videoUrl }}
          controls="none"
          contentFit="cover"
          autoPlay
          muted
          loop
          playsInBackground
          style={{ width: '100%', height: Platform.SizeScale(320) }}
        />
        <View style={{ padding: spacing('x4'), gap: spacing('x4') }}>
          <List
            title={formatMessage({ id: verifiedListingsInfo.titleLocaleKey })}
            body={formatMessage({ id: verifiedListingsInfo.descriptionLocaleKey })}
          />
          {verifiedListingsInfo.benefits.map(({ textLocaleKey, icon }) => (
            <List
              key={textLocaleKey}
              leftSlot={<Icon icon={icon} width={24} height={24} color="icon/success/primary" />}
              body={formatMessage({ id: textLocaleKey })}
            />
          ))}
          <List
            title={formatMessage({ id: preVerificationStep.titleLocaleKey })}
            body={formatMessage({ id: preVerificationStep.descriptionLocaleKey })}
          />
          <DocumentGuidelines />
        </View>
      </View>
    </VLWrapper>
  )
}
