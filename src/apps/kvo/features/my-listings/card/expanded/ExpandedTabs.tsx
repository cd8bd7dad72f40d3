import { injectViewId } from '@platform/react/injectViewId'
import { BadgeDot } from '@vimble/packages/kelvaro/Badge'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useCallback } from 'react'
import { View } from 'react-native'
import { Tabs } from '../../../../base/constants/listingCard'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { Touchable } from '../../../../kit/press/Touchable'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import type { Listing } from '../../../../stores/listings/Listing'
import { useStore } from '../../../../stores/StoreProvider'
import { PerformanceTab } from './PerformanceTab'

const titles = { [Tabs.Details]: 'listings.tab_details', [Tabs.Performance]: 'listings.performance' } as const

/** Tabs of an open card, for agents without a separate performance screen. */
export const ExpandedTabs = observer(({ listing, children }: { listing: Listing; children: ReactNode }) => {
  const { listingCards } = useStore()
  const { listingCardExpanded: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const open = listingCards.tabs.get(String(listing.id)) ?? Tabs.Details

  const renderTabBarLabel = useCallback(
    ({ route, color }: { route: { title?: keyof typeof titles }; color?: string }) => (
      <View style={styles.tabLabel}>
        <Text type={Text.types.BodyBold2} style={color ? { color } : undefined}>
          {route.title ? formatMessage({ id: titles[route.title] }) : ''}
        </Text>
        {route.title === Tabs.Performance && <BadgeDot />}
      </View>
    ),
    [styles, formatMessage]
  )
  return (
    <>
      <View role="tablist" style={styles.tabs}>
        {Object.values(Tabs).map(title => (
          <Touchable
            key={title}
            id={`listing-card-tab-${title}`}
            role="tab"
            aria-selected={title === open}
            style={[styles.tab, title === open && styles.activeTab]}
            onPress={() => listingCards.setTab(listing.id, title)}
          >
            {renderTabBarLabel({
              route: { title },
              color: styles[title === open ? 'activeTab' : 'tab'].color as string
            })}
          </Touchable>
        ))}
      </View>
      <View {...injectViewId(`listing-card-${open}`)}>
        {open === Tabs.Performance ? <PerformanceTab listing={listing} /> : children}
      </View>
    </>
  )
})
