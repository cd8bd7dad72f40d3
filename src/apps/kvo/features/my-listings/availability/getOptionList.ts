import type { ListingPromptInfo } from '@service/bff/ManagedListing'
import type { MessageDescriptor } from '../../../base/contexts/useLocalize'
import { textIdOr } from '../../../base/localization/messages'
import { type AvailabilityActionType, AvailabilityActionTypes } from '../../../stores/listings/AvailabilityActionTypes'
import { actionLabelsFor, getPromptLocaleKey } from './prompts'

export interface AgentActionMessages {
  text: MessageDescriptor
  description: MessageDescriptor
  value: AvailabilityActionType
}

interface OptionListRequest {
  promptInfo: ListingPromptInfo
  listingTypeCode: string
}

/** Returns the availability options, such as "available", with their texts. Some prompts have their own texts. */
export function getOptionList({ promptInfo, listingTypeCode }: OptionListRequest): AgentActionMessages[] {
  const labels = actionLabelsFor(listingTypeCode)
  const start = `listing_availability_status.${getPromptLocaleKey(promptInfo)}.agent-action.option`
  const { Available, InOffer, Completed } = AvailabilityActionTypes
  return [Available, InOffer, Completed].map(value => {
    const label = labels[value]
    const textIdPrefix = `${start}.${label.split('.').at(-1)}`
    return {
      value,
      text: { id: textIdOr(`${textIdPrefix}.text`, label) },
      description: { id: textIdOr(`${textIdPrefix}.description`, `${label}.description`) }
    }
  })
}
