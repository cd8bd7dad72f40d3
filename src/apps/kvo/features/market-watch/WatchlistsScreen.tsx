import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { injectViewId } from '@platform/injectViewId'
import { useReturnToApp } from '@platform/useReturnToApp'
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useLastShown } from '@vimble/foundation/useLastShown'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { DeleteRemoveGarbageWasteTrashCanOutline } from '@vimble/icons/DeleteRemoveGarbageWasteTrashCanOutline'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { BadgeSmall } from '@vimble/packages/kelvaro/Badge'
import { BottomShelf } from '@vimble/packages/kelvaro/BottomShelf'
import { Button } from '@vimble/packages/kelvaro/Button'
import { observer } from 'mobx-react-lite'
import { useCallback, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CREATE_WATCHLIST_SCREEN, MARKET_WATCH_NOTIFICATIONS } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../base/navigation/Routes'
import { emptyState } from '../../kit/images/emptyStates'
import { Loader } from '../../kit/Loader'
import { EmptyView } from '../../kit/message/EmptyView'
import { LoadFailure } from '../../kit/message/LoadFailure'
import { useShowSnackbar } from '../../kit/message/useShowSnackbar'
import { ConfirmationModal } from '../../kit/modal/ConfirmationModal'
import { Touchable } from '../../kit/press/Touchable'
import { useStore } from '../../stores/StoreProvider'
import type { Watchlist } from './stores/Watchlist'

/** The agent's watchlists, with the number of new notifications in each. */
export const WatchlistsScreen = observer(() => {
  const { marketWatchService } = useStore()
  const { watchlists, fetchInfo, fetchWatchlists } = marketWatchService
  const navigation = useNavigation<ScreenNavigation>()
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const onFooterLayout = useFooterLayout()
  const [watchlistToDelete, setWatchlistToDelete] = useState<Watchlist>()
  const load = useCallback(() => void fetchWatchlists(), [fetchWatchlists])
  useFocusEffect(load)
  useReturnToApp(
    useCallback(() => {
      if (navigation.isFocused()) load()
    }, [navigation, load])
  )

  const add = () => navigation.navigate(CREATE_WATCHLIST_SCREEN)
  const failure = fetchInfo.error ? (
    <LoadFailure testID="market-watch-failure" text="market.watch.failure" onRetry={load} />
  ) : null

  return (
    <Surface {...injectViewId('market-watch')} backgroundColor="fill/neutral/secondary" style={styles.page}>
      {watchlists.length > 0 ? (
        <>
          <ScrollView contentContainerStyle={{ padding: spacing('x4'), gap: spacing('x3') }}>
            {failure}
            {watchlists.length > 1 && (
              <Button
                {...injectViewId('market-watch-all')}
                small
                type="secondary"
                style={styles.all}
                onPress={() => navigation.navigate(MARKET_WATCH_NOTIFICATIONS)}
              >
                <Button.Text>{formatMessage({ id: 'market.watch.all_notifications' })}</Button.Text>
              </Button>
            )}
            {watchlists.map((watchlist, index) => (
              <WatchlistRow
                key={watchlist.id}
                id={`watchlist-${index}`}
                watchlist={watchlist}
                onPress={() => navigation.navigate(MARKET_WATCH_NOTIFICATIONS, { watchlistId: watchlist.id })}
                onDelete={() => setWatchlistToDelete(watchlist)}
              />
            ))}
            <SnackbarSpacer />
          </ScrollView>
          <View onLayout={onFooterLayout} style={{ paddingBottom: bottom }}>
            <BottomShelf
              id="market-watch-add"
              primaryLabel={formatMessage({ id: 'market.watch.add' })}
              onPressPrimary={add}
            />
          </View>
        </>
      ) : (
        <View style={styles.empty}>
          {failure ??
            (fetchInfo.isRead ? (
              <EmptyView
                id="market-watch"
                imageSource={emptyState}
                title={formatMessage({ id: 'market.watch.empty.title' })}
                body={formatMessage({ id: 'market.watch.empty.body' })}
                buttonText={formatMessage({ id: 'market.watch.add' })}
                onButtonPress={add}
              />
            ) : (
              <Loader id="market-watch-loading" />
            ))}
        </View>
      )}
      <DeleteWatchlist
        watchlist={watchlistToDelete}
        onClose={() => setWatchlistToDelete(undefined)}
        // The agent may already have chosen another watchlist to delete.
        onDeleted={deleted => setWatchlistToDelete(current => (current === deleted ? undefined : current))}
      />
    </Surface>
  )
})

interface WatchlistRowProps {
  id: string
  watchlist: Watchlist
  onPress: () => void
  onDelete: () => void
}

function WatchlistRow({ id, watchlist: { name, unread }, onPress, onDelete }: WatchlistRowProps) {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  return (
    <Surface borderColor="border/active/secondary" borderWidth={1} borderRadius="medium" style={styles.row}>
      <Touchable
        id={id}
        role="button"
        onPress={onPress}
        style={[styles.name, { padding: spacing('x4'), gap: spacing('x2') }]}
      >
        <Text typography="label/m" numberOfLines={2}>
          {name}
        </Text>
        {unread > 0 && (
          <BadgeSmall type="primary" style={styles.badge}>
            <BadgeSmall.Text>{formatMessage({ id: 'market.watch.unread' }, { count: unread })}</BadgeSmall.Text>
          </BadgeSmall>
        )}
      </Touchable>
      <Touchable
        id={`${id}-delete`}
        role="button"
        accessibilityLabel={formatMessage({ id: 'market.watch.delete.name' }, { name })}
        style={styles.icon}
        onPress={onDelete}
      >
        <Icon icon={DeleteRemoveGarbageWasteTrashCanOutline} width={20} height={20} />
      </Touchable>
    </Surface>
  )
}

interface DeleteWatchlistProps {
  watchlist?: Watchlist
  onClose: () => void
  /** Called after the request to delete the watchlist, even if the request has failed. */
  onDeleted: (watchlist: Watchlist) => void
}

/** Asks for confirmation before a watchlist is deleted. */
function DeleteWatchlist({ watchlist, onClose, onDeleted }: DeleteWatchlistProps) {
  const { marketWatchService } = useStore()
  const { formatMessage } = useLocalize()
  const showSnackbar = useShowSnackbar()
  const [pendingDeletion, setPendingDeletion] = useState<Watchlist>()
  const isDeleting = !!watchlist && watchlist === pendingDeletion
  const shown = useLastShown(watchlist)

  const remove = async () => {
    if (!watchlist || isDeleting) return
    setPendingDeletion(watchlist)
    const outcome = await marketWatchService.deleteWatchlist(watchlist.id)
    setPendingDeletion(current => (current === watchlist ? undefined : current))
    onDeleted(watchlist)
    if (outcome === 'refused') showSnackbar(formatMessage({ id: 'market.watch.delete.failure' }))
    if (outcome === 'unknown') showSnackbar(formatMessage({ id: 'market.watch.delete.unknown' }))
  }
  return (
    <ConfirmationModal
      id="delete-watchlist"
      isVisible={!!watchlist}
      title={formatMessage({ id: 'market.watch.delete.title' })}
      primaryLabel={formatMessage({ id: 'common.delete' })}
      isPrimaryLoading={isDeleting}
      onPressPrimary={() => void remove()}
      secondaryLabel={formatMessage({ id: 'common.cancel' })}
      onPressSecondary={onClose}
      onClosePress={onClose}
      onBackButtonPress={onClose}
    >
      <Text typography="body/s">
        {shown && formatMessage({ id: 'market.watch.delete.question' }, { name: shown.name })}
      </Text>
    </ConfirmationModal>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  empty: { flex: 1, justifyContent: 'center' },
  all: { alignSelf: 'flex-start' },
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1 },
  badge: { alignSelf: 'flex-start' },
  icon: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' }
})
