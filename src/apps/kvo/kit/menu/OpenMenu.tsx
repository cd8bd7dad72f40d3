import { useEffect, useState } from 'react'
import { Animated, Easing, Platform, Pressable, ScrollView, StyleSheet, useWindowDimensions } from 'react-native'
import { useBackHandler } from '../../hooks/useBackHandler'
import { useValue } from '../../hooks/useValue'
import { useTheme } from '../../theme'
import { useThrottle } from '../press/useThrottle'
import type { MenuContent } from './MenuContent'
import { MenuItem } from './MenuItem'
import { type Box, placeMenu } from './placeMenu'

interface OpenMenuProps {
  content: MenuContent
  close: () => void
}

export function OpenMenu({ content: { items, from }, close }: OpenMenuProps) {
  const { menu } = useTheme()
  const window = useWindowDimensions()
  const throttle = useThrottle()
  const [place, setPlace] = useState<Box>()
  const opening = useValue(new Animated.Value(0))

  useBackHandler(() => {
    close()
    return true
  })
  useEffect(() => {
    if (!from) {
      setPlace({ x: window.width / 2, y: window.height / 3, width: 0, height: 0 })
      return
    }
    from.measureInWindow((x, y, width, height) => setPlace({ x, y, width, height }))
  }, [from, window])
  useEffect(() => {
    if (!place) return
    Animated.timing(opening, {
      toValue: 1,
      duration: 200,
      easing: Easing.bezier(0.4, 0, 0.2, 1),
      useNativeDriver: Platform.OS !== 'web'
    }).start()
  }, [opening, place])

  if (!place) return null
  const scale = opening.interpolate({ inputRange: [0, 1], outputRange: [0.8, 1] })
  return (
    <>
      <Pressable style={StyleSheet.absoluteFill} accessible={false} tabIndex={-1} onPress={close} />
      <Animated.View
        role="menu"
        style={[menu.container, placeMenu(place, window), { opacity: opening, transform: [{ scale }] }]}
      >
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
    </>
  )
}
