import { FooterPressGuard } from '@core/navigation/FooterPressGuard'
import { Surface, useVimble } from '@vimble/packages/listing-creation'
import { Button } from '@vimble/packages/listing-creation/Button'
import { withStaticProperties } from '@vimble/tokens/withStaticProperties'
import type { ReactNode } from 'react'
import { type LayoutChangeEvent, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

interface FooterProps {
  children: ReactNode
  /**
   * Identifies what the buttons do. When this value changes, presses are ignored for a moment, so that the second tap
   * of a double tap doesn't hit a new button.
   */
  of?: string
  style?: StyleProp<ViewStyle>
  onLayout?: (event: LayoutChangeEvent) => void
}

interface FooterActionProps {
  children: ReactNode
  onPress: () => void
}

const useActionStyle = () => {
  const { spacing } = useVimble()
  return [styles.action, { paddingVertical: spacing('x3'), paddingHorizontal: spacing('x4') }]
}

const FooterPrimaryAction = (props: FooterActionProps & { disabled?: boolean; loading?: boolean }) => (
  <Button {...props} type="primary" testID="test-footer-primary-button" style={useActionStyle()} />
)

const FooterSecondaryAction = ({ children, onPress }: FooterActionProps) => (
  <Button type="secondary" testID="test-footer-secondary-button" onPress={onPress} style={useActionStyle()}>
    {children}
  </Button>
)

function FooterRow({ children, of, style, onLayout }: FooterProps) {
  const { spacing } = useVimble()
  return (
    <Surface
      testID="test-footer"
      onLayout={onLayout}
      backgroundColor="fill/neutral/secondary"
      borderTopWidth={1}
      borderColor="border/active/secondary"
      style={[styles.row, { padding: spacing('x4'), gap: spacing('x4') }, style]}
    >
      {children}
      <FooterPressGuard resetKey={of} />
    </Surface>
  )
}

/** The row with Back and Next at the bottom of a step. */
export const Footer = withStaticProperties(FooterRow, {
  PrimaryAction: FooterPrimaryAction,
  SecondaryAction: FooterSecondaryAction,
  displayName: 'Footer'
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  action: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' }
})
