import { PeopleShadowUserAvatarGroupOutline as People } from '@vimble/icons/PeopleShadowUserAvatarGroupOutline'
import { SearchMagnifyingGlassOutline as Glass } from '@vimble/icons/SearchMagnifyingGlassOutline'
import { ShowEyeSeeRevealLookVisibleOutline as Eye } from '@vimble/icons/ShowEyeSeeRevealLookVisibleOutline'
import { Icon } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { BottomModalView } from '../../../kit/bottom-sheet/BottomModalView'
import { useStore } from '../../../stores/StoreProvider'
import { OverviewCards } from '../constants'
import { OverviewExplainerCard } from './OverviewExplainerCard'

const icons = { [OverviewCards.Impressions]: Glass, [OverviewCards.Views]: Eye, [OverviewCards.Leads]: People }

/** Explains the metrics of a listing's performance. */
export const OverviewExplainerModal = observer(() => {
  const { listingPerformanceInsightsService: service } = useStore()
  const { formatMessage } = useLocalize()
  const close = () => service.setShowOverviewExplainerModal(false)
  return (
    <BottomModalView
      id="lpi-explainer"
      title={formatMessage({ id: 'listing_performance.explainer' })}
      isVisible={service.data.showOverviewExplainerModal}
      onClosePress={close}
      onDismiss={close}
    >
      {Object.values(OverviewCards).map(card => (
        <OverviewExplainerCard
          key={card}
          title={formatMessage({ id: `performance.tab.inforow.${card}` })}
          description={formatMessage({ id: `listing_performance.explainer.${card}` })}
          icon={<Icon icon={icons[card]} width={24} height={24} color="icon/active/primary" />}
        />
      ))}
    </BottomModalView>
  )
})
