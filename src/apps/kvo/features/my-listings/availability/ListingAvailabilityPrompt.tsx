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
  /** Prompt that the agent has responded to. Stays until the sheet closes, even if the listing has a new prompt. */
  previousPrompt?: PromptInfo
  onPress?: () => void
  showSubText?: boolean
}

/** Banner that asks about a listing's availability, if the listing has such a prompt. */
export const ListingAvailabilityPrompt = observer(
  ({ listingId, previousPrompt, onPress, showSubText = false }: ListingAvailabilityPromptProps) => {
    const { listingAvailabilityBottomSheet: styles } = useTheme()
    const { formatMessage } = useLocalize()
    const status = useListingAvailabilityStatus(listingId)
    const promptInfo = previousPrompt ?? status.promptInfo
    const variant = LISTING_PROMPT_VARIANTS[promptInfo.type]
    if (!variant) return null

    // Some texts depend on who has reported the listing. For the others, fall back to the prompt's general text.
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
