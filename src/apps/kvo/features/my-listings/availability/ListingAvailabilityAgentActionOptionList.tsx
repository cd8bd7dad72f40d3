import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Button } from '../../../kit/button/Button'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import type { AvailabilityActionType } from '../../../stores/listings/AvailabilityActionTypes'
import type { ListingId } from '../../../stores/listings/Listing'
import { type AgentActionOption, ListingAvailabilityAgentActionOption } from './ListingAvailabilityAgentActionOption'
import { ListingAvailabilityPrompt } from './ListingAvailabilityPrompt'
import type { PromptInfo } from './useListingAvailabilityStatus'

interface OptionListProps {
  /** Memoize this array: a new one resets the preselected option. */
  options: readonly AgentActionOption[]
  listingId: ListingId
  /** Prompt that the agent has responded to. Stays until the sheet closes, even if the listing has a new prompt. */
  previousPrompt?: PromptInfo
  onAgentSelect?: (value: AvailabilityActionType) => void
  onAgentSubmit: (value: AvailabilityActionType) => void
  /** Content above the submit button. Below the button, the content would be cut off on small phones. */
  children?: ReactNode
}

const selectionOf = (options: readonly AgentActionOption[]) => options.find(({ isSelected }) => isSelected)?.value

/** Asks the agent for a listing's availability. */
export function ListingAvailabilityAgentActionOptionList({
  options,
  listingId,
  previousPrompt,
  onAgentSelect,
  onAgentSubmit,
  children
}: OptionListProps) {
  const { listingAvailabilityBottomSheet: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const [lastOptions, setLastOptions] = useState(options)
  const [preselected, setPreselected] = useState(() => selectionOf(options))
  const [pressed, setPressed] = useState<AvailabilityActionType>()
  const selected = pressed ?? preselected
  if (lastOptions !== options) {
    setLastOptions(options)
    setPreselected(selectionOf(options) ?? preselected)
  }
  return (
    <View style={styles.container}>
      <ListingAvailabilityPrompt listingId={listingId} previousPrompt={previousPrompt} showSubText />
      <Text type={Text.types.BodyBold2} style={styles.title}>
        {formatMessage({ id: 'listing_availability_status.agent-action.sub-title' })}
      </Text>
      {options.map(option => (
        <ListingAvailabilityAgentActionOption
          key={option.value}
          id={option.value}
          option={option}
          isSelected={option.value === selected}
          onPress={() => {
            onAgentSelect?.(option.value)
            setPressed(option.value)
          }}
        />
      ))}
      {children}
      <Button
        id="update-status"
        title={{ name: formatMessage({ id: 'listing_availability_status.agent-action.button.update' }) }}
        disabled={!selected}
        isPrimary
        withThrottle
        style={styles.button}
        onPress={() => selected && onAgentSubmit(selected)}
      />
    </View>
  )
}
