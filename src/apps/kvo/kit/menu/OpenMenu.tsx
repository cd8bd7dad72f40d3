import { useEffect } from 'react'
import { Animated, Easing, Platform, ScrollView, type ViewStyle } from 'react-native'
import { useValue } from '../../base/hooks/useValue'
import { Overlay } from '../overlay/Overlay'
import { useThrottle } from '../press/useThrottle'
import { useTheme } from '../theme'
import type { MenuContent, MenuEntry } from './MenuContent'
import { MenuItem } from './MenuItem'
import { placeMenu } from './placeMenu'

/** Returns the height of a menu, based on the theme's row height and padding. */
const heightOf = (items: MenuEntry[]) => items.length * 48 + 16

interface OpenMenuProps {
  content: MenuContent
  close: () => void
}

export const OpenMenu = ({ content: { items, from }, close }: OpenMenuProps) => (
  <Overlay target={from} onDismiss={close}>
    {(area, target) => <MenuCard items={items} place={placeMenu(area, target, heightOf(items))} close={close} />}
  </Overlay>
)

interface MenuCardProps {
  items: MenuEntry[]
  place: ViewStyle
  close: () => void
}

function MenuCard({ items, place, close }: MenuCardProps) {
  const { menu } = useTheme()
  const throttle = useThrottle()
  const opening = useValue(new Animated.Value(0))
  useEffect(() => {
    Animated.timing(opening, {
      toValue: 1,
      duration: 200,
      easing: Easing.bezier(0.4, 0, 0.2, 1),
      useNativeDriver: Platform.OS !== 'web'
    }).start()
  }, [opening])

  const scale = opening.interpolate({ inputRange: [0, 1], outputRange: [0.8, 1] })
  return (
    <Animated.View role="menu" style={[menu.container, place, { opacity: opening, transform: [{ scale }] }]}>
      <ScrollView bounces={false}>
        {items.map((item, index) => (
          <MenuItem
            key={item.id ?? `${index}-${item.title}`}
            {...item}
            onPressThrottled={action => throttle(() => action?.())}
            closeMenu={close}
          />
        ))}
      </ScrollView>
    </Animated.View>
  )
}
