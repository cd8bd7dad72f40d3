import { injectViewId } from '@platform/react/injectViewId'
import { Surface } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useLayoutEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useStore } from '../../../stores/StoreProvider'
import { DownloadBar } from './DownloadBar'
import { ResultsHeader } from './ResultsHeader'
import { ResultsList } from './ResultsList'
import { usePropertyResults } from './usePropertyResults'

/** Search results: homes that match the filters and the place, and whose owners may sell. */
export const ScoutvaleResultsScreen = observer(() => {
  const { scoutvaleStore } = useStore()
  const properties = usePropertyResults()
  const { isLoading, loadingMore, error, retry } = scoutvaleStore.resultsFetchInfo

  // Start loading before the first paint. Otherwise, the screen would briefly say that there are no prospects.
  useLayoutEffect(() => {
    const { rawProperties, resultsFetchInfo } = scoutvaleStore
    if (rawProperties.length === 0 && !resultsFetchInfo.isLoading) void scoutvaleStore.loadInitialPropertyResults()
  }, [scoutvaleStore])

  return (
    <Surface {...injectViewId('scoutvale-results')} backgroundColor="fill/neutral/secondary" style={styles.screen}>
      <ResultsHeader />
      <View style={styles.screen}>
        <ResultsList
          // Start at the top after a change of order.
          key={scoutvaleStore.selectedSort}
          properties={properties}
          isLoading={isLoading || loadingMore}
          onLoadMore={() => void scoutvaleStore.loadMorePropertyResults()}
          onRetry={error ? () => void retry?.() : undefined}
        />
      </View>
      {(properties.length > 0 || isLoading) && <DownloadBar disabled={properties.length === 0} />}
    </Surface>
  )
})

const styles = StyleSheet.create({ screen: { flex: 1 } })
