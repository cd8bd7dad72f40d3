import { Text } from '@vimble/packages/listing-creation'
import { withStaticProperties } from '@vimble/tokens/withStaticProperties'
import type { ComponentProps, ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Touchable, type TouchableProps } from '../../../kit/press/Touchable'

interface NavbarProps {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

interface HeadlineProps {
  text: string
  ref?: ComponentProps<typeof Text>['ref']
  style?: ComponentProps<typeof Text>['style']
}

const NavBar = ({ children, style }: NavbarProps) => <View style={[styles.bar, style]}>{children}</View>

const LeftSlot = ({ children, style, ...rest }: TouchableProps) => (
  <Touchable {...rest} style={[styles.slot, style]}>
    {children}
  </Touchable>
)

const RightSlot = ({ children }: { children?: ReactNode }) => <>{children}</>

const Headline = ({ text, ref, style }: HeadlineProps) => (
  <Text
    ref={ref}
    role="heading"
    typography="title/s"
    numberOfLines={1}
    ellipsizeMode="tail"
    style={[styles.headline, style]}
  >
    {text}
  </Text>
)

export const Navbar = withStaticProperties(NavBar, { LeftSlot, RightSlot, Headline, NavBar, displayName: 'Navbar' })

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  slot: { width: 40, height: 40, margin: -8, alignItems: 'center', justifyContent: 'center' },
  headline: { flex: 1 }
})
