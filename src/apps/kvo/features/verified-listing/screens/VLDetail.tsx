import { useNavigation } from '@react-navigation/native'
import { BadgeVerifiedAwardOutline } from '@vimble/icons/BadgeVerifiedAwardOutline'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { LoadFailure } from '../../../kit/message/LoadFailure'
import { isActive, type ListingId } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { useVLInfo, useVLStatus } from '../../my-listings/offers'
import { ScreenName } from '../config'
import { ApplicationStatusDetails } from '../parts/ApplicationStatusDetails'
import { CriteriaList } from '../parts/CriteriaList'
import { StatusBadge } from '../parts/StatusBadge'
import { VLWrapper } from '../parts/VLWrapper'
import { screensOf } from '../screensOf'
import { useListingNavigation } from '../useListingNavigation'
import { statusTexts } from './statusTexts'

/** Shows the status of a listing's verification, and what the agent can do next. */
export const VLDetail = observer(({ listingId }: { listingId: ListingId }) => {
  const { listings } = useStore()
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const navigation = useNavigation<{ navigate: (screen: ScreenName, params: { listingId: ListingId }) => void }>()
  const { navigateToEditListing } = useListingNavigation({ listingId })
  const { application, isLoading, reload } = useVLInfo({ listingId })
  const status = useVLStatus({ listingId })
  if (!status) return null

  const { badge, type, description, timeline, apply, isRejection, canEdit } = statusTexts[status]
  const listing = listings.getListingById(listingId)
  const isOnMarket = !!listing && isActive(listing)
  const edit = { testId: 'vl-edit-button', label: formatMessage({ id: 'ad_product.edit_listing' }) }
  const actions = [
    ...(apply && isOnMarket && screensOf[status].includes(ScreenName.Verification)
      ? [
          {
            testId: 'vl-apply-button',
            label: formatMessage({ id: apply }),
            onPress: () => navigation.navigate(ScreenName.Verification, { listingId })
          }
        ]
      : []),
    ...(canEdit ? [{ ...edit, type: 'secondary' as const, onPress: navigateToEditListing }] : [])
  ]
  const renderReasons = () => {
    if (!isRejection || isLoading) return null
    if (!application)
      return <LoadFailure testID="vl-reasons" text="vl.detail.reasons_failed" onRetry={() => void reload()} />
    const { missingCriteria, moderatorComments } = application
    return missingCriteria?.length || moderatorComments?.length ? (
      <CriteriaList
        reviseCriteriaLabel={formatMessage({ id: 'vl.detail.revise' })}
        missingCriteriaList={missingCriteria}
        moderatorComments={moderatorComments}
      />
    ) : null
  }
  return (
    <VLWrapper actions={actions}>
      <View style={{ padding: spacing('x4'), gap: spacing('x4') }}>
        <StatusBadge
          label={formatMessage({ id: 'vl.detail.status' })}
          type={type}
          icon={{ element: BadgeVerifiedAwardOutline }}
          text={formatMessage({ id: badge })}
        />
        <ApplicationStatusDetails
          statusTimelineLabel={timeline && formatMessage({ id: timeline })}
          date={listing?.verificationExpiryDate}
          notificationText={formatMessage({ id: description })}
        />
        {apply && !isOnMarket && (
          <Text typography="body/s">{formatMessage({ id: 'vl.detail.not_eligible.description' })}</Text>
        )}
        {renderReasons()}
      </View>
    </VLWrapper>
  )
})
