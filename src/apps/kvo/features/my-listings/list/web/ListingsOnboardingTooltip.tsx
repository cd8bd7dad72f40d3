import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { TabExtent } from '../../../../kit/tab-bar/BottomTabBar'
import { BOTTOM_TAB_HEIGHT } from '../../../../kit/tab-bar/bottomTabHeight'
import { PointerIndicator } from '../../../../kit/tooltip/PointerIndicator'
import { TipBubble } from '../../../../kit/tooltip/TipBubble'
import { useStore } from '../../../../stores/StoreProvider'

const width = 288
const margin = 8

/** One-time tooltip above the Listings tab that announces the new listings page. */
export const ListingsOnboardingTooltip = observer(({ layout }: { layout?: TabExtent }) => {
  const { listingManagementWebview } = useStore()
  const { formatMessage } = useLocalize()
  if (!layout || !listingManagementWebview.isShowOnboardingTooltip) return null
  const centre = (layout.startX + layout.endX) / 2
  // Keep the bubble on the screen, and its pointer at the tab.
  const left = Math.max(margin, centre - width / 2)
  return (
    <View style={[styles.place, { left }]}>
      <TipBubble
        text={formatMessage({ id: 'tab.listings.onboarding_tooltip' })}
        closeId="listings-tooltip-close"
        onClose={() => listingManagementWebview.setHasListingsOnboardingTooltipShown(true)}
      />
      <PointerIndicator direction="down" style={[styles.pointer, { left: centre - left - 8 }]} />
    </View>
  )
})

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: BOTTOM_TAB_HEIGHT - 10, width, zIndex: 1 },
  pointer: { position: 'relative', top: -3, alignSelf: 'flex-start' }
})
