import { injectViewId } from '@platform/injectViewId'
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import type { Route } from 'react-native-tab-view'
import { TabBar as KitTabBar } from '../../../kit/pages/TabBar'

/** Tab bar that doesn't scroll: the few tabs of a slot share its width. */
export const TabBar = <T extends Route>(props: ComponentProps<typeof KitTabBar<T>>) => (
  <View {...injectViewId('tab-bar-view')}>
    <KitTabBar {...props} isSearchVisible={false} scrollEnabled={false} />
  </View>
)
