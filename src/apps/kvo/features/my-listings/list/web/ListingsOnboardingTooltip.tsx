import { CrossedSmallDeleteRemoveOutline } from '@vimble/icons/CrossedSmallDeleteRemoveOutline'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { Touchable } from '../../../../kit/press/Touchable'
import type { TabExtent } from '../../../../kit/tab-bar/BottomTabBar'
import { BOTTOM_TAB_HEIGHT } from '../../../../kit/tab-bar/bottomTabHeight'
import { PointerIndicator } from '../../../../kit/tooltip/PointerIndicator'
import { useStore } from '../../../../stores/StoreProvider'

const width = 288
const margin = 8

/** Tells once that the listings have a new page, above the tab that opens it. */
export const ListingsOnboardingTooltip = observer(({ layout }: { layout?: TabExtent }) => {
  const { listingManagementWebview } = useStore()
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  if (!layout || !listingManagementWebview.isShowOnboardingTooltip) return null
  const centre = (layout.startX + layout.endX) / 2
  // The bubble stays on the screen, the pointer at the tab.
  const left = Math.max(margin, centre - width / 2)
  return (
    <View style={[styles.place, { left }]}>
      <Surface
        backgroundColor="fill/active/tertiary"
        borderRadius="medium"
        style={[styles.bubble, { padding: spacing('x3'), columnGap: spacing('x2') }]}
      >
        <Text typography="label/xs" color="text/active/tertiary" style={styles.text}>
          {formatMessage({ id: 'tab.listings.onboarding_tooltip' })}
        </Text>
        <Touchable
          id="listings-tooltip-close"
          accessibilityLabel={formatMessage({ id: 'common.close' })}
          hitSlop={12}
          onPress={() => listingManagementWebview.setHasListingsOnboardingTooltipShown(true)}
        >
          <Icon icon={CrossedSmallDeleteRemoveOutline} color="icon/active/tertiary" />
        </Touchable>
      </Surface>
      <PointerIndicator direction="down" style={[styles.pointer, { left: centre - left - 8 }]} />
    </View>
  )
})

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: BOTTOM_TAB_HEIGHT - 10, width, zIndex: 1 },
  bubble: { flexDirection: 'row', alignItems: 'flex-start' },
  text: { flex: 1 },
  pointer: { position: 'relative', top: -3, alignSelf: 'flex-start' }
})
