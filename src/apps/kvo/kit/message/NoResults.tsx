import { View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { emptyState } from '../images/emptyStates'
import { useTheme } from '../theme'
import { EmptyState } from './EmptyState'

/** Shown when a search finds nothing. `body` says what else the agent can do. */
export function NoResults({ body }: { body?: string }) {
  const { leadsSearchNoResults } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <View style={leadsSearchNoResults.content}>
      <EmptyState
        imageSource={emptyState}
        title={formatMessage({ id: 'generic.no.found.title' })}
        body={body ?? formatMessage({ id: 'generic.no.found.description' })}
      />
    </View>
  )
}
