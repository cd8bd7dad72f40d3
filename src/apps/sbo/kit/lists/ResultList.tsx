import { LongList } from '@vimble/list/LongList'
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { VerifyAccountExpired } from '../../base/errors/VerifyAccountExpired'
import { translate } from '../../base/texts/translate'
import { ErrorView } from '../message/ErrorView'
import { ExpiredAccount } from '../message/ExpiredAccount'
import { Progress } from '../progress/Progress'

interface ResultListProps<Item> {
  /** Nothing until there is an answer. */
  items?: readonly Item[]
  /** Why it could not be read. */
  error?: unknown
  retry: () => void
  fetchMore: () => void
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
      ListFooterComponent={<View style={styles.footer} />}
    />
  )
}

const styles = StyleSheet.create({ progress: { padding: 24 }, footer: { height: 56 } })
