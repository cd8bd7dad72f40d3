import { View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { emptyState } from '../images/emptyStates'
import { useTheme } from '../theme'
import { EmptyState } from './EmptyState'

/** Stands where a search has found nothing. */
export function NoResults() {
  const { leadsSearchNoResults } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <View style={leadsSearchNoResults.content}>
      <EmptyState
        imageSource={emptyState}
        title={formatMessage({ id: 'generic.no.found.title' })}
        body={formatMessage({ id: 'generic.no.found.description' })}
      />
    </View>
  )
}
