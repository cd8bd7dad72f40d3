import { ScrollView } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../../base/dates/formats'
import { Text } from '../../../kit/text/Text'
import { getNextBooking } from '../../../stores/featured-agent/bookings'
import type { ExtensionProps } from './ExtensionTab'
import { ToggleNotifications } from './ToggleNotifications'

/** Shows when the agent can extend the slot or, after an extension, the new end date. */
export function ExtensionUnavailable({ jumpTo: _, ...slot }: ExtensionProps) {
  const { formatMessage, locale } = useLocalize()
  const next = getNextBooking(slot.slotData)
  const date = next && formatISODateForCurrentLocale(next.endDate, 'DD MMM YYYY', locale)
  const state = date ? 'extended' : 'unavailable'
  return (
    <ScrollView contentContainerStyle={{ padding: 16, rowGap: 16 }}>
      <Text role="heading" type={Text.types.SubHeading}>
        {formatMessage({ id: `featured_agent.extension.${state}_title` })}
      </Text>
      <Text>{formatMessage({ id: `featured_agent.extension.${state}_description` }, { date })}</Text>
      <ToggleNotifications {...slot} />
    </ScrollView>
  )
}
