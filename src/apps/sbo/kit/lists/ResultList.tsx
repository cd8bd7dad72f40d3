import { LongList } from '@vimble/list/LongList'
import type { ReactElement } from 'react'
import { StyleSheet } from 'react-native'
import { VerifyAccountExpired } from '../../base/errors/VerifyAccountExpired'
import { translate } from '../../base/texts/translate'
import { ErrorView } from '../message/ErrorView'
import { ExpiredAccount } from '../message/ExpiredAccount'
import { Progress } from '../progress/Progress'
import { ListEnd } from './ListEnd'

interface ResultListProps<Item> {
  /** Undefined until the first page has loaded. */
  items?: readonly Item[]
  /** Identifies the search that the items are from. */
  searchKey?: string
  /** Why the first page failed to load. */
  error?: unknown
  retry: () => void
  fetchMore: () => void
  /** Whether the next page failed to load. */
  hasFailedMore?: boolean
  keyOf: (item: Item) => string
  renderRow: (item: Item) => ReactElement
  /** Shown if there are no results. */
  whenEmpty?: ReactElement | null
}

/** List for the results of `usePages`. */
export function ResultList<Item>({
  items,
  searchKey,
  error,
  retry,
  fetchMore,
  hasFailedMore = false,
  keyOf,
  renderRow,
  whenEmpty
}: ResultListProps<Item>) {
  if (VerifyAccountExpired(error)) return <ExpiredAccount />
  if (error) return <ErrorView title={translate('error_title')} actionLabel={translate('try_again')} action={retry} />
  if (!items) return <Progress style={styles.progress} />
  return (
    <LongList
      searchKey={searchKey}
      data={items}
      keyExtractor={keyOf}
      renderItem={({ item }) => renderRow(item)}
      keyboardShouldPersistTaps="always"
      keyboardDismissMode="on-drag"
      // After a failure, wait for the agent to retry.
      onEndReached={hasFailedMore ? undefined : fetchMore}
      ListEmptyComponent={whenEmpty}
      ListFooterComponent={<ListEnd hasFailed={hasFailedMore} retry={fetchMore} />}
    />
  )
}

const styles = StyleSheet.create({ progress: { padding: 24 } })
