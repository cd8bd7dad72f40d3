import { observer } from 'mobx-react-lite'
import { useMemo, useState } from 'react'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useAnalytics } from '../../../base/hooks/useAnalytics'
import { BottomModalView } from '../../../kit/bottom-sheet/BottomModalView'
import { useShowSnackbar } from '../../../kit/message/useShowSnackbar'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { getListingTitle } from '../../../stores/ad-products/listingFacts'
import { type AvailabilityActionType, AvailabilityActionTypes } from '../../../stores/listings/AvailabilityActionTypes'
import { isSameId, type ListingId } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { connectionErrorText } from '../actions/connectionErrorText'
import { endedProducts } from '../actions/deactivationInfo'
import type { SheetProps } from '../list/ListingSheets'
import { getOptionList } from './getOptionList'
import { getPayloadForListingTransparencyEvent, LISTING_TRANSPARENCY } from './getPayloadForListingTransparencyEvent'
import { ListingAvailabilityAgentActionOptionList } from './ListingAvailabilityAgentActionOptionList'
import { AgentActionOptionSelected, actionLabelsFor } from './prompts'
import { useListingAvailabilityStatus } from './useListingAvailabilityStatus'

interface PromptActionProps extends SheetProps {
  listingId: ListingId
  /** Where the agent opened the sheet, for analytics. */
  triggerLocation: string
}

/** Bottom sheet in which the agent updates a listing's availability. */
export const ListingAvailabilityPromptAction = observer(
  ({ listingId, triggerLocation, isVisible, onClose }: PromptActionProps) => {
    const { auth, listings, promotedListingService } = useStore()
    const { listingAvailabilityBottomSheet: styles } = useTheme()
    const { formatMessage, locale } = useLocalize()
    const { manageListingsAnalytics } = useAnalytics()
    const showSnackbar = useShowSnackbar()
    const { promptInfo } = useListingAvailabilityStatus(listingId)
    // Keep showing the submitted prompt, because the update changes or removes the listing before the sheet has closed.
    const [submittedPrompt, setSubmittedPrompt] = useState<typeof promptInfo>()
    const { type, source } = submittedPrompt ?? promptInfo
    const [listing] = useState(() => listings.getListingById(listingId))
    const listingTypeCode = listing?.listingTypeCode || listing?.typeCode || ''
    const isCopied = listing?.isSboCrossListed === true
    const hasCampaign = promotedListingService.isActivePromotedListing(listingId)
    const [reason, setReason] = useState<string>()

    const options = useMemo(() => {
      const consequences = [
        ...(listing ? endedProducts([listing], formatMessage) : []),
        ...(hasCampaign ? [formatMessage({ id: 'listings.deactivate_ends_campaigns' })] : []),
        ...(isCopied ? [formatMessage({ id: 'listings.deactivate_copy_stays' })] : [])
      ].join(' ')
      return getOptionList({ promptInfo: { type, source }, listingTypeCode }).map(({ text, description, value }) => ({
        text: formatMessage(text),
        description: [
          formatMessage(description),
          ...(consequences && value === AvailabilityActionTypes.Completed ? [consequences] : [])
        ].join('. '),
        value,
        isSelected: value === AgentActionOptionSelected[type]
      }))
    }, [type, source, listingTypeCode, listing, hasCampaign, isCopied, formatMessage])

    const update = (status: AvailabilityActionType) => {
      const payload = getPayloadForListingTransparencyEvent({
        agentId: auth.data?.user.agentId,
        listingId,
        reportType: type,
        location: triggerLocation,
        listingPosition: listings.getDataSource().findIndex(({ id }) => isSameId(id, listingId)) + 1,
        updatedAvailability: status
      })
      setReason(undefined)
      setSubmittedPrompt(promptInfo)
      void listings.updateAvailabilityStatus(
        listingId,
        status,
        false,
        () => {
          manageListingsAnalytics.sendAnalytics(LISTING_TRANSPARENCY, payload)
          onClose()
          const label = formatMessage({ id: actionLabelsFor(listingTypeCode)[status] })
          showSnackbar(formatMessage({ id: 'listing_availability_status.updated' }, { status: label }))
        },
        (description, code) => {
          setSubmittedPrompt(undefined)
          const errorTextId = connectionErrorText(code)
          setReason((!errorTextId && description) || formatMessage({ id: errorTextId ?? 'common.unexpected_error' }))
        }
      )
    }

    return (
      <BottomModalView
        id="listing-availability"
        title={formatMessage({ id: 'listings.update_status' })}
        isVisible={isVisible}
        onClosePress={onClose}
        onDismiss={onClose}
      >
        {listing && (
          <Text type={Text.types.BodyRegular2} numberOfLines={2} style={styles.listing}>
            {[getListingTitle(listing, locale), listing.price?.pretty].filter(Boolean).join(' · ')}
          </Text>
        )}
        <ListingAvailabilityAgentActionOptionList
          options={options}
          listingId={listingId}
          previousPrompt={submittedPrompt}
          onAgentSelect={() => setReason(undefined)}
          onAgentSubmit={update}
        >
          {reason && (
            <Text role="alert" type={Text.types.BodyRegular2} style={styles.reason}>
              {reason}
            </Text>
          )}
        </ListingAvailabilityAgentActionOptionList>
      </BottomModalView>
    )
  }
)
