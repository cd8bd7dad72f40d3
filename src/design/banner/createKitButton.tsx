import type { ComponentType } from 'react'
import { StyleSheet } from 'react-native'
import type { ButtonProps } from '../button/ButtonProps'
import type { ButtonAppearance } from '../button/two-axis/appearanceColors'
import type { TextProps } from '../text/createText'
import type { BannerAction } from './createBanner'
import type { BannerBase } from './createBannerBase'
import { getAppearance } from './rules'

interface ButtonDefaults {
  type: 'tertiary'
  size: 'medium'
  appearance: ButtonAppearance
}

type KitButton = ComponentType<ButtonProps & ButtonDefaults> & { Text: ComponentType<TextProps> }

/** Renders a banner's actions with the design package's own button, which ignores props that it doesn't support. */
export const createKitButton =
  (Button: KitButton) =>
  ({ useVariant }: BannerBase) =>
    function BannerButton({ label, ...rest }: BannerAction) {
      return (
        <Button type="tertiary" size="medium" appearance={getAppearance(useVariant())} style={styles.button} {...rest}>
          <Button.Text>{label}</Button.Text>
        </Button>
      )
    }

const styles = StyleSheet.create({ button: { maxWidth: '100%' } })
