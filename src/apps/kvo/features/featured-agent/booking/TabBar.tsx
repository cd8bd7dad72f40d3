import { injectViewId } from '@platform/react/injectViewId'
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import type { Route } from 'react-native-tab-view'
import { TabBar as KitTabBar } from '../../../kit/pages/TabBar'

/** Tab bar for the details of a slot. It doesn't scroll, because the few tabs fit next to each other. */
export const TabBar = <T extends Route>(props: ComponentProps<typeof KitTabBar<T>>) => (
  <View {...injectViewId('tab-bar-view')}>
    <KitTabBar {...props} isSearchVisible={false} scrollEnabled={false} />
  </View>
)
