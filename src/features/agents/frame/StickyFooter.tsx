import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { Surface, useVimble } from '@vimble/packages/agent-profile'
import { Button } from '@vimble/packages/agent-profile/Button'
import type { ComponentProps } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

export interface FooterItem extends Omit<ComponentProps<typeof Button>, 'children' | 'type'> {
  /** Must be unique within the footer. */
  title: string
  type?: 'primary' | 'secondary'
}

interface StickyFooterProps {
  items?: readonly FooterItem[]
  theme?: 'light' | 'dark'
  itemsDirection?: 'row' | 'column'
}

export const StickyFooter = (props: StickyFooterProps) => (props.items?.length ? <Footer {...props} /> : null)

/** Buttons at the bottom of an edit screen. */
function Footer({ items = [], theme = 'light', itemsDirection = 'row' }: StickyFooterProps) {
  const { spacing } = useVimble()
  const measure = useFooterLayout()
  const isLight = theme === 'light'
  const textColour = ({ type }: Pick<FooterItem, 'type'>) =>
    type === 'secondary' && isLight ? 'text/static/secondary' : 'text/static/primary'
  return (
    <Surface
      backgroundColor={isLight ? 'fill/static/primary' : 'fill/static/secondary'}
      borderColor={isLight ? 'border/active/secondary' : 'border/static/secondary'}
      borderTopWidth={1}
      onLayout={measure}
      style={[styles.bar, { flexDirection: itemsDirection, gap: spacing('x4'), paddingHorizontal: spacing('x6') }]}
    >
      {items.map(({ title, style, ...button }) => (
        <Button
          key={title}
          {...button}
          style={[itemsDirection === 'row' && styles.item, style as StyleProp<ViewStyle>]}
        >
          <Button.Text {...(!button.disabled && { color: textColour(button) })}>{title}</Button.Text>
        </Button>
      ))}
    </Surface>
  )
}

const styles = StyleSheet.create({ bar: { paddingVertical: 10 }, item: { flex: 1 } })
