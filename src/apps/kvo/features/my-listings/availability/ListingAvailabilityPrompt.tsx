import { observer } from 'mobx-react-lite'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { formatDateToDayMonth } from '../../../base/dates/formats'
import { textIdOr } from '../../../base/localization/messages'
import type { TextId } from '../../../base/texts/Texts'
import { useTheme } from '../../../kit/theme'
import type { ListingId } from '../../../stores/listings/Listing'
import { ListingPrompt } from './ListingPrompt'
import { getPromptLocaleKey, LISTING_PROMPT_VARIANTS } from './prompts'
import { type PromptInfo, useListingAvailabilityStatus } from './useListingAvailabilityStatus'

interface ListingAvailabilityPromptProps {
  listingId: ListingId
  /** The prompt from before the listing changed. */
  previousPrompt?: PromptInfo
  onPress?: () => void
  showSubText?: boolean
}

/** Banner with the question about a listing, if there is one. */
export const ListingAvailabilityPrompt = observer(
  ({ listingId, previousPrompt, onPress, showSubText = false }: ListingAvailabilityPromptProps) => {
    const { listingAvailabilityBottomSheet: styles } = useTheme()
    const { formatMessage } = useLocalize()
    const status = useListingAvailabilityStatus(listingId)
    const promptInfo = previousPrompt ?? status.promptInfo
    const variant = LISTING_PROMPT_VARIANTS[promptInfo.type]
    if (!variant) return null

    // Only some texts depend on who has reported the listing.
    const textOf = (part: 'text' | 'sub-text') => {
      const idOf = (key: string) => `listing_availability_status.${key}.alert.${part}`
      return textIdOr(
        idOf(getPromptLocaleKey(promptInfo)),
        idOf(getPromptLocaleKey({ type: promptInfo.type })) as TextId
      )
    }
    const date = formatDateToDayMonth(promptInfo.endDate)
    return (
      <ListingPrompt
        testId="listing-availability-prompt"
        variant={variant}
        text={formatMessage({ id: textOf('text') })}
        subText={showSubText ? formatMessage({ id: textOf('sub-text') }, { date }) : undefined}
        style={showSubText && styles.prompt}
        onPress={onPress}
      />
    )
  }
)
