import { injectViewId } from '@platform/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useStore } from '../../../stores/StoreProvider'
import { getSharedPreferenceAttributes } from '../model/sharedPreferences'
import { InsightPreferenceMap } from './InsightPreferenceMap'
import { Section } from './Section'

/** What the enquirer has told of themselves and of what they want. */
export const Preferences = observer(() => {
  const { consumerSharedPreferences: shared, reasonForContact = '' } = useStore().leadsDetailService.data ?? {}
  const { formatMessage } = useLocalize()
  const attributes = (InsightPreferenceMap[reasonForContact] ?? []).flatMap(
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
