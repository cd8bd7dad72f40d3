import { injectViewId } from '@platform/injectViewId'
import { Surface } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useLayoutEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useStore } from '../../../stores/StoreProvider'
import { DownloadBar } from './DownloadBar'
import { ResultsHeader } from './ResultsHeader'
import { ResultsList } from './ResultsList'
import { usePropertyResults } from './usePropertyResults'

/** The homes whose owners may sell, as the filters and the place leave them. */
export const ScoutvaleResultsScreen = observer(() => {
  const { scoutvaleStore } = useStore()
  const properties = usePropertyResults()
  const { isLoading, loadingMore, error, retry } = scoutvaleStore.resultsFetchInfo

  // Before the first drawing, which would say that there are none.
  useLayoutEffect(() => {
    const { rawProperties, resultsFetchInfo } = scoutvaleStore
    if (rawProperties.length === 0 && !resultsFetchInfo.isLoading) void scoutvaleStore.loadInitialPropertyResults()
  }, [scoutvaleStore])

  return (
    <Surface {...injectViewId('scoutvale-results')} backgroundColor="fill/neutral/secondary" style={styles.screen}>
      <ResultsHeader />
      <View style={styles.screen}>
        <ResultsList
          // Another order is read from its beginning.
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
