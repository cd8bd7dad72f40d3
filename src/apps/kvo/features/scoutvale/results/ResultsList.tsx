import { injectViewId } from '@platform/react/injectViewId'
import { webProps } from '@vimble/foundation/webProps'
import { LongList } from '@vimble/list/LongList'
import { Divider, useVimble } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Loader } from '../../../kit/Loader'
import { EmptyState } from '../../../kit/message/EmptyState'
import { LoadFailure } from '../../../kit/message/LoadFailure'
import { Placeholder } from './Placeholder'
import { PropertyCard } from './PropertyCard'
import type { DisplayItem } from './toDisplayItem'

interface ResultsListProps {
  properties: DisplayItem[]
  isLoading: boolean
  /** May be called more than once for the same page. */
  onLoadMore: () => void
  /** Retries the page that couldn't be loaded. */
  onRetry?: () => void
}

const keyOf = ({ id }: DisplayItem) => id
const renderItem = ({ item }: { item: DisplayItem }) => <PropertyCard data={item} />

export function ResultsList({ properties, isLoading, onLoadMore, onRetry }: ResultsListProps) {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const isEmpty = properties.length === 0

  if (isEmpty && !isLoading && !onRetry) {
    return (
      <EmptyState
        {...injectViewId('scoutvale-results-empty')}
        title={formatMessage({ id: 'scoutvale.results.no_prospects' })}
        body={formatMessage({ id: 'scoutvale.results.try_adjusting' })}
        style={[styles.empty, { paddingVertical: spacing('x6'), paddingHorizontal: spacing('x4') }]}
      />
    )
  }
  const footer = (
    <>
      {isLoading && (
        <View style={{ alignItems: 'center', paddingVertical: spacing('x3') }}>
          <Loader id="scoutvale-results-loading" size="small" />
        </View>
      )}
      {onRetry && (
        <LoadFailure
          testID="scoutvale-results-failure"
          text={isEmpty ? 'scoutvale.results.load_error' : 'scoutvale.results.load_more_error'}
          onRetry={onRetry}
        />
      )}
    </>
  )
  return (
    <LongList
      {...injectViewId('scoutvale-results-list')}
      // Makes the list focusable, so that it can be scrolled with the keyboard. Its rows can't be focused.
      {...webProps({ tabIndex: 0 })}
      data={properties}
      keyExtractor={keyOf}
      renderItem={renderItem}
      ItemSeparatorComponent={Divider}
      ListEmptyComponent={isLoading ? Placeholder : null}
      ListFooterComponent={footer}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: spacing('x6') }}
      onEndReachedThreshold={0.5}
      onEndReached={() => {
        // After a failure, wait for the agent to retry.
        if (!isEmpty && !onRetry) onLoadMore()
      }}
    />
  )
}

const styles = StyleSheet.create({ empty: { flex: 1, justifyContent: 'center' } })
