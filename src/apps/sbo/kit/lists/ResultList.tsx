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
  /** Nothing until there is an answer. */
  items?: readonly Item[]
  /** Why it could not be read. */
  error?: unknown
  retry: () => void
  fetchMore: () => void
  /** A further page could not be read. */
  hasFailedMore?: boolean
  keyOf: (item: Item) => string
  renderRow: (item: Item) => ReactElement
  /** Shown when nothing was found. */
  whenEmpty?: ReactElement | null
}

/** What `usePages` has found. */
export function ResultList<Item>({
  items,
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
      data={items}
      keyExtractor={keyOf}
      renderItem={({ item }) => renderRow(item)}
      keyboardShouldPersistTaps="always"
      keyboardDismissMode="on-drag"
      onEndReached={fetchMore}
      ListEmptyComponent={whenEmpty}
      ListFooterComponent={<ListEnd hasFailed={hasFailedMore} retry={fetchMore} />}
    />
  )
}

const styles = StyleSheet.create({ progress: { padding: 24 } })
