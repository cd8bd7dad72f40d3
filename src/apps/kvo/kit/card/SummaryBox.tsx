/*
 * Shows a short notice on a bordered surface: a subtitle with an optional icon, then a body with
 * an optional button. The body is indented on the left whether or not there is an icon. Other view
 * props go to the outer surface.
 */
import { injectViewId } from '@platform/react/injectViewId'
import type { Glyph } from '@vimble/icon/Glyph'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { StyleSheet, View, type ViewProps } from 'react-native'

/**
 * `children` is left out because the box builds its content from the texts below.
 */
interface SummaryBoxProps extends Omit<ViewProps, 'id' | 'testID' | 'children'> {
  /**
   * Marks the outer surface only. The parts have fixed view IDs, so several boxes on one screen
   * share those.
   */
  id?: string
  icon?: Glyph
  subtitle: string
  body: string
  /** Label of the button. Without it, the button is hidden. */
  buttonText?: string
  /**
   * Has no effect without `buttonText`, because then there is no button to press.
   */
  onButtonPress?: () => void
}

export function SummaryBox({ id, icon, subtitle, body, buttonText, onButtonPress, style, ...rest }: SummaryBoxProps) {
  const { spacing } = useVimble()
  return (
    <Surface
      {...injectViewId(id)}
      {...rest}
      borderColor="border/active/primary"
      borderWidth={1}
      borderRadius="medium"
      style={[{ padding: spacing('x4'), gap: spacing('x1') }, style]}
    >
      <View style={[styles.row, { gap: spacing('x2') }]}>
        {icon && (
          <View {...injectViewId('summmary-box-icon')}>
            <Icon icon={icon} />
          </View>
        )}
        <Text
          {...injectViewId('summmary-box-subtitle')}
          typography="label/m"
          numberOfLines={2}
          allowFontScaling={false}
          style={styles.subtitle}
        >
          {subtitle}
        </Text>
      </View>
      <View style={{ paddingLeft: spacing('x8'), gap: spacing('x3') }}>
        <Text {...injectViewId('summmary-box-body')} typography="body/xs" numberOfLines={2}>
          {body}
        </Text>
        {buttonText ? (
          <Button
            {...injectViewId('summmary-box-button')}
            type="secondary"
            small
            onPress={onButtonPress}
            style={styles.button}
          >
            <Button.Text>{buttonText}</Button.Text>
          </Button>
        ) : null}
      </View>
    </Surface>
  )
}

/**
 * `flex: 1` gives the subtitle the rest of the row, so that long text wraps beside the icon.
 * `flex-start` stops the button from stretching across the column.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  subtitle: { flex: 1 },
  button: { alignSelf: 'flex-start' }
})
