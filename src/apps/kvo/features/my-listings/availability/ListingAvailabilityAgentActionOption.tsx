import { injectViewId } from '@platform/react/injectViewId'
import { View } from 'react-native'
import { Radio } from '../../../kit/icons/Radio'
import { RadioCheck } from '../../../kit/icons/RadioCheck'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import type { AvailabilityActionType } from '../../../stores/listings/AvailabilityActionTypes'

export interface AgentActionOption {
  text: string
  description: string
  value: AvailabilityActionType
  /** Whether the option is preselected. */
  isSelected?: boolean
}

interface OptionProps {
  id: string
  option: AgentActionOption
  isSelected: boolean
  onPress: () => void
}

export function ListingAvailabilityAgentActionOption({ id, option, isSelected, onPress }: OptionProps) {
  const { listingAvailabilityAgentActionOption: styles } = useTheme()
  const Mark = isSelected ? RadioCheck : Radio
  return (
    <Touchable
      id={id}
      role="switch"
      aria-checked={isSelected}
      accessibilityLabel={option.text}
      accessibilityHint={option.description}
      style={styles.container}
      onPress={onPress}
    >
      <View {...injectViewId(isSelected ? 'radio-check' : 'radio')}>
        <Mark width={24} height={24} fill={String((isSelected ? styles.selected : styles.mark).color)} />
      </View>
      <View style={styles.textContainer}>
        <Text type={Text.types.BodyBold2}>{option.text}</Text>
        <Text type={Text.types.BodyRegular3} style={styles.description}>
          {option.description}
        </Text>
      </View>
    </Touchable>
  )
}
