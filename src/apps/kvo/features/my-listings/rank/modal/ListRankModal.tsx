import { injectViewId } from '@platform/react/injectViewId'
import { SingleChips } from '@vimble/packages/kelvaro/SingleChips'
import { observer } from 'mobx-react-lite'
import { type ComponentType, useEffect, useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../../../base/dates/formats'
import type { TextId } from '../../../../base/texts/Texts'
import { BottomModalView } from '../../../../kit/bottom-sheet/BottomModalView'
import { Loader } from '../../../../kit/Loader'
import { LoadFailure } from '../../../../kit/message/LoadFailure'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import type { Listing } from '../../../../stores/listings/Listing'
import { useStore } from '../../../../stores/StoreProvider'
import type { SheetProps } from '../../list/ListingSheets'
import { ACTIONS, checkIsLessThenSixInchDevice, type RankAction } from '../constants'
import { getRankActions } from '../getRankActions'
import { useAgentPropertyType, usePropertyName } from '../propertyTypes'
import { useRankFA } from '../useRankFA'
import { FeaturedAgent } from './FeaturedAgent'
import { MrtFeaturedAgent } from './MrtFeaturedAgent'
import { NotEnoughCredits } from './NotEnoughCredits'
import type { PanelProps } from './PanelProps'
import { RankBanner } from './RankBanner'
import { RepostPanel } from './RepostPanel'
import { useSlots } from './useSlots'
import { ZephraPanel } from './ZephraPanel'

const panels: Record<RankAction, ComponentType<PanelProps>> = {
  [ACTIONS.REPOST]: RepostPanel,
  [ACTIONS.ZEPHRA]: ZephraPanel,
  [ACTIONS.FEATURED_AGENT]: FeaturedAgent,
  [ACTIONS.MRT_FA]: MrtFeaturedAgent,
  [ACTIONS.NOT_ENOUGH_CREDITS]: NotEnoughCredits
}

const titles: Partial<Record<RankAction, TextId>> = {
  [ACTIONS.REPOST]: 'ad_product.repost',
  [ACTIONS.ZEPHRA]: 'ad_product.zephra',
  [ACTIONS.FEATURED_AGENT]: 'listing-rank-modal.featured_agent',
  [ACTIONS.MRT_FA]: 'listing-rank-modal.station'
}

/** Bottom sheet with a listing's rank, and ways to improve it. */
export const ListRankModal = observer(({ listing: initial, isVisible, onClose }: SheetProps & { listing: Listing }) => {
  const { balanceCredit, listings } = useStore()
  const { rankModal: styles } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const { height } = useWindowDimensions()
  // Read the listing from the store, because purchases in this sheet change it.
  const listing = listings.getListingById(initial.id) ?? initial
  const { id } = listing
  const type = useAgentPropertyType(listing)
  const name = usePropertyName(listing, type, true) ?? ''
  const fa = useRankFA(listing, type)
  const { isReady, hasFailed, retry } = useSlots(listing, type)
  const [selectedAction, setSelectedAction] = useState<RankAction>()
  useEffect(() => void listings.fetchListingRankV2([id]), [listings, id])

  const { rank: ranks, lastUpdated } = listings.listingRankingDataV2
  const rankData = ranks[id]
  const actions = isReady ? getRankActions(listing, { type, fa, balance: balanceCredit.data }) : []
  // After a purchase, don't select the next action, or a second press on the button would buy that action, too.
  const first = actions[0]
  if (!selectedAction && first) setSelectedAction(first)
  const action = actions.find(each => each === selectedAction || each === ACTIONS.NOT_ENOUGH_CREDITS)
  const Panel = action && panels[action]
  return (
    <BottomModalView
      id="listing-rank-modal"
      title={formatMessage({ id: 'listing-rank-modal.title' })}
      isVisible={isVisible}
      onClosePress={onClose}
      onDismiss={onClose}
    >
      <View
        {...injectViewId('listing-rank-modal')}
        style={[styles.container, checkIsLessThenSixInchDevice(height) && styles.compact]}
      >
        {rankData && (
          <RankBanner
            rank={rankData.rank}
            district={name}
            rankUpdatedAt={formatISODateForCurrentLocale(lastUpdated, 'DD MMM YYYY, HH:mm', locale)}
          />
        )}
        {(actions.length > 1 || (first && !action)) && (
          <View role="radiogroup" aria-label={formatMessage({ id: 'listing-rank-modal.title' })} style={styles.choices}>
            <SingleChips value={action} onSelectionChange={({ value }) => value && setSelectedAction(value)}>
              {actions.map(each => (
                <SingleChips.View key={each} {...injectViewId(`rank-action-${each.replaceAll(' ', '-')}`)} value={each}>
                  <SingleChips.View.Label>
                    {formatMessage({ id: titles[each] ?? 'ad_product.other' })}
                  </SingleChips.View.Label>
                </SingleChips.View>
              ))}
            </SingleChips>
          </View>
        )}
        {!isReady && <Loader />}
        {hasFailed && !first && (
          <LoadFailure testID="rank-slots-failed" text="listing-rank-modal.failed" onRetry={retry} />
        )}
        {isReady && !hasFailed && !first && (
          <Text type={Text.types.BodyRegular2}>{formatMessage({ id: 'listing-rank-modal.nothing' })}</Text>
        )}
        {Panel && <Panel key={action} {...{ listing, type, name, rankData }} onBackPress={onClose} />}
      </View>
    </BottomModalView>
  )
})
