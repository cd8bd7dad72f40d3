import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated'
import { ChevronDownSmallOutline } from '../icons/ChevronDownSmallOutline'
import type { PressableState } from '../surface/pressableState'
import type { PressableSurfaceProps } from '../surface/SurfaceProps'
import type { TextProps } from '../text/createText'
import { themedStyle } from '../theme/themedStyle'
import type { ColorToken } from '../theme/tokenPaths'
import type { Vimble } from '../theme/Vimble'
import { withStaticProperties } from '../tokens/withStaticProperties'
import type { AccordionBase } from './createAccordionBase'

export interface AccordionHeaderProps
  extends Omit<
    PressableSurfaceProps,
    'style' | 'children' | 'disabled' | 'backgroundColor' | 'foregroundColor' | 'hitSlop'
  > {
  /** The title, and anything next to it. */
  children?: ReactNode
  /** Style of the row around the children. */
  style?: StyleProp<ViewStyle>
}

const CLOSED = '0deg'
const OPEN = '-180deg'
const ICON_SIZE = 24
const hitSlop = 10

const backgroundColor = ({ hovered }: PressableState): ColorToken | undefined =>
  hovered ? 'fill/hover/secondary' : undefined

const row = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing('x4'),
    paddingVertical: spacing('x3'),
    gap: spacing('x2')
  })
)

export function createAccordionHeader({ useVimble, useAccordion, Surface, Text, Icon, defaultTestIDs }: AccordionBase) {
  const testIDs = defaultTestIDs
    ? { header: 'vimble-accordion-header', title: 'vimble-accordion-header-title' }
    : undefined

  function Chevron({ isOpen, disabled }: { isOpen: boolean; disabled: boolean }) {
    const angle = useDerivedValue(() => withTiming(isOpen ? OPEN : CLOSED, { duration: 250 }))
    const rotatedStyle = useAnimatedStyle(() => ({ transform: [{ rotate: angle.value }] }))
    return (
      <Animated.View style={rotatedStyle}>
        <Icon
          icon={ChevronDownSmallOutline}
          width={ICON_SIZE}
          height={ICON_SIZE}
          color={disabled ? 'icon/inactive/primary' : 'icon/active/primary'}
        />
      </Animated.View>
    )
  }

  function AccordionHeader({ children, style, ...rest }: AccordionHeaderProps) {
    const { expanded = false, disabled } = useAccordion()
    return (
      <Surface.Pressable
        testID={testIDs?.header}
        aria-expanded={expanded}
        {...rest}
        disabled={disabled}
        backgroundColor={backgroundColor}
        foregroundColor={undefined}
        hitSlop={hitSlop}
        style={row(useVimble())}
      >
        <View style={[styles.title, style]}>{children}</View>
        <Chevron isOpen={expanded} disabled={disabled} />
      </Surface.Pressable>
    )
  }
  // `AccordionGroup` finds the headers of its items by this name.
  AccordionHeader.displayName = 'Accordion.Header'

  function AccordionHeaderTitle(props: TextProps) {
    const { bold, disabled } = useAccordion()
    return (
      <Text
        typography={bold ? 'label/m' : 'body/s'}
        color={disabled ? 'text/inactive/primary' : undefined}
        testID={testIDs?.title}
        {...props}
      />
    )
  }
  AccordionHeaderTitle.displayName = 'Accordion.Header.Title'

  return withStaticProperties(AccordionHeader, { Title: AccordionHeaderTitle })
}

const styles = StyleSheet.create({ title: { flex: 1, flexDirection: 'row', alignItems: 'center' } })
