import { Divider, Surface, Text, useVimble } from '@vimble/packages/agent-profile'
import { Button } from '@vimble/packages/agent-profile/Button'
import type { SurfaceProps } from '@vimble/surface/SurfaceProps'
import type { TypographyToken } from '@vimble/theme/tokenPaths'
import type { ComponentProps, ReactNode, Ref } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { EditButton, type EditButtonProps } from './EditButton'

type SecondaryButton = Omit<ComponentProps<typeof Button>, 'children'> & { label: string }

export interface PageSectionProps extends Omit<SurfaceProps, 'backgroundColor'> {
  ref?: Ref<View>
  title: string
  variant?: 'primary' | 'secondary'
  titleTypography?: TypographyToken
  accessoryLeft?: ReactNode
  accessoryRight?: ReactNode
  /** Without these props, there is no edit button. */
  editBtnProps?: EditButtonProps
  secondaryButton?: SecondaryButton
  showDivider?: boolean
  /** Style of the row with the title. */
  containerStyle?: StyleProp<ViewStyle>
}

/** Layout of every section of the profile, with a title and an edit button. */
export function PageSection({
  title,
  variant = 'secondary',
  titleTypography = 'label/m',
  accessoryLeft,
  accessoryRight,
  editBtnProps,
  secondaryButton,
  showDivider = false,
  style,
  containerStyle,
  children,
  ...rest
}: PageSectionProps) {
  const { spacing } = useVimble()
  const { label, ...button } = secondaryButton ?? { label: '' }
  return (
    <Surface
      testID="page-section"
      backgroundColor={variant === 'primary' ? 'fill/neutral/primary' : 'fill/static/primary'}
      {...rest}
      style={[{ padding: spacing('x4'), gap: spacing('x4') }, style]}
    >
      <View style={[styles.row, containerStyle]}>
        <View style={styles.title}>
          {accessoryLeft}
          <Text testID="page-section-title" role="heading" typography={titleTypography} style={styles.texts}>
            {title}
          </Text>
          {accessoryRight}
        </View>
        {editBtnProps && <EditButton label={title} {...editBtnProps} />}
      </View>
      {children}
      {secondaryButton && (
        <Button
          type="secondary"
          size="medium"
          testID="page-section-secondary-button"
          {...button}
          style={[styles.start, button.style as StyleProp<ViewStyle>]}
        >
          <Button.Text>{label}</Button.Text>
        </Button>
      )}
      {showDivider && (
        <View style={{ marginTop: spacing('x2') }}>
          <Divider />
        </View>
      )}
    </Surface>
  )
}
PageSection.displayName = 'PageSection'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flexShrink: 1 },
  start: { alignSelf: 'flex-start' }
})
