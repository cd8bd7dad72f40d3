import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useStore } from '../../../stores/StoreProvider'
import { getSharedPreferenceAttributes } from '../model/sharedPreferences'
import { InsightPreferenceMap } from './InsightPreferenceMap'
import { Section } from './Section'

/** Maps the listing type to the enquirer's intent. Only enquiries from the agent's profile page state an intent. */
const intents: Partial<Record<string, string>> = { SALE: 'BUY', RENT: 'RENT' }

/** What the enquirer has shared about themselves and their plans. */
export const Preferences = observer(() => {
  const {
    consumerSharedPreferences: shared,
    reasonForContact,
    listingDetails
  } = useStore().leadsDetailService.data ?? {}
  const { formatMessage } = useLocalize()
  const intent = reasonForContact || intents[listingDetails?.typeCode ?? ''] || ''
  const attributes = (InsightPreferenceMap[intent] ?? []).flatMap(
    key => (shared && getSharedPreferenceAttributes(key, shared, formatMessage)) ?? []
  )
  if (attributes.length === 0) return null
  return (
    <Section
      id="preferences-root"
      titleId="preferences-title"
      title={formatMessage({ id: 'lead.details.preferences' })}
    >
      {attributes.map(({ title, description, id }) => (
        <View key={id}>
          <Text typography="caption/xs" color="text/active/secondary">
            {title}
          </Text>
          <Text {...injectViewId(id)} typography="body/xs">
            {description}
          </Text>
        </View>
      ))}
    </Section>
  )
})
