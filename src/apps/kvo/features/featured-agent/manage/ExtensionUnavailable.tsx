import { ScrollView } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Text } from '../../../kit/text/Text'
import type { ExtensionProps } from './ExtensionTab'
import { ToggleNotifications } from './ToggleNotifications'

/** Tells when the slot can be extended. */
export function ExtensionUnavailable({ jumpTo: _, ...slot }: ExtensionProps) {
  const { formatMessage } = useLocalize()
  return (
    <ScrollView contentContainerStyle={{ padding: 16, rowGap: 16 }}>
      <Text role="heading" type={Text.types.SubHeading}>
        {formatMessage({ id: 'featured_agent.extension.unavailable_title' })}
      </Text>
      <Text>{formatMessage({ id: 'featured_agent.extension.unavailable_description' })}</Text>
      <ToggleNotifications {...slot} />
    </ScrollView>
  )
}
