import { injectViewId } from '@platform/react/injectViewId'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'

/** Explains what the agent can search for. */
export function Message() {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  return (
    <View {...injectViewId('lead-search-message')} style={{ padding: spacing('x5'), gap: spacing('x2') }}>
      <Text role="heading" typography="label/m" style={styles.text}>
        {formatMessage({ id: 'lead.search.enhanced_property_search.title' })}
      </Text>
      <Text typography="body/xs" style={styles.text}>
        {formatMessage({ id: 'lead.search.enhanced_property_search.desc' })}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } })
