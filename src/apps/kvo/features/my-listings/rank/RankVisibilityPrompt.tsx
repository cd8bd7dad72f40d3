import { injectViewId } from '@platform/react/injectViewId'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { RANK_TOP } from '../../../base/constants/listings'
import { Touchable } from '../../../kit/press/Touchable'
import { useTheme } from '../../../kit/theme'
import { includesId } from '../../../stores/featured-agent/slots'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { useSingleValue } from '../card/useSingleValue'
import { useListingSheets } from '../list/ListingSheets'
import { RankPrmoptLoader } from './RankPrmoptLoader'
import { RankPromptText } from './RankPromptText'
import { useRank } from './useRank'

const ListRankModal = lazyComponent(async () => (await import('./modal/ListRankModal')).ListRankModal)

/** A listing's rank on its card. Opens a sheet with ways to improve it. */
export const RankVisibilityPrompt = observer(({ listing }: { listing: Listing }) => {
  const { rankVisibilityPrompt: styles } = useTheme()
  const { featuredAgent, listings } = useStore()
  const sheets = useListingSheets()
  const { id } = listing
  const rank = useRank(id)
  const isFaPriorityListing = useSingleValue(
    () => featuredAgent.knownPriorities.some(({ listingIds }) => includesId(listingIds, id)),
    [featuredAgent, id]
  )
  const isSelecting = listings.isMultiselectMode
  if (rank === null) return null
  if (!rank) {
    return (
      <View style={styles.prompt}>
        <RankPrmoptLoader />
      </View>
    )
  }
  const text = <RankPromptText rankObject={rank} isFaPriorityListing={isFaPriorityListing} />
  // No press handler: the top rank can't be improved, and in selection mode, a press must select the card.
  if (rank.rank === RANK_TOP || isSelecting) {
    return (
      <View {...injectViewId('rank-prompt-text')} style={styles.prompt}>
        {text}
      </View>
    )
  }
  return (
    <Touchable id="rank-prompt-text" style={styles.prompt} onPress={() => sheets.open(ListRankModal, { listing })}>
      {text}
    </Touchable>
  )
})
