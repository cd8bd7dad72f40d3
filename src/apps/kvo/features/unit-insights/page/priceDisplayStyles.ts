/*
 * Provides theme-based default styles for a price display and combines them with the caller's
 * settings. A component first gets the defaults from the hook, then passes them with its settings
 * to `createFinalStyles`, which returns one flat style per part. Parts that a caller can't
 * override, such as the separator and the modal, are read from the defaults directly.
 */
import { useVimble } from '@vimble/packages/kelvaro'
import { useMemo } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'

export interface PriceDisplaySettings {
  /** Defaults to "vertical". */
  layout?: 'horizontal' | 'vertical'
  /**
   * Overrides the cross-axis alignment of the outer container, including the centering of the
   * horizontal layout.
   */
  alignment?: ViewStyle['alignItems']
  highlightMainPrice?: boolean
  /**
   * Applied last for each part, so a property set here beats the layout, the alignment and the
   * highlight.
   */
  styles?: {
    container?: StyleProp<ViewStyle>
    priceSection?: StyleProp<ViewStyle>
    rightElement?: StyleProp<ViewStyle>
    leftElement?: StyleProp<ViewStyle>
    mainPrice?: TextStyle
    priceRange?: TextStyle
    prefix?: TextStyle
    suffix?: TextStyle
  }
}

export function useDefaultStyles() {
  const vimble = useVimble()
  // The style sheet is rebuilt only when the `useVimble` result changes, so colors and spacings
  // follow the theme without new objects on each render.
  return useMemo(() => {
    const { color, spacing } = vimble
    // Shared by the range, prefix and suffix, so changing it recolors all three.
    const secondary = { color: color('text/active/secondary') }
    return StyleSheet.create({
      container: {
        flexDirection: 'row',
        justifyContent: 'space-between',
        alignItems: 'flex-start',
        gap: spacing('x2')
      },
      containerHorizontal: { alignItems: 'center' },
      priceSection: { flex: 1, gap: spacing('x1') },
      priceSectionHorizontal: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: spacing('x2') },
      mainPrice: { color: color('text/active/primary'), fontWeight: '600' },
      mainPriceHighlighted: { color: color('text/success/primary'), fontWeight: 'bold' },
      priceRange: secondary,
      prefix: secondary,
      suffix: secondary,
      separator: { height: 1, width: '100%', backgroundColor: color('fill/neutral/tertiary') },
      rightElement: { alignItems: 'flex-end' },
      leftElement: { alignItems: 'flex-start' },
      priceRangeContainer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: spacing('x1') },
      mainPriceWithIcon: { flexDirection: 'row', alignItems: 'center', gap: spacing('x2') },
      modalContainer: { width: '100%', gap: spacing('x4') },
      modalBulletPointRow: { flexDirection: 'row', gap: spacing('x3') },
      modalBulletIcon: { width: 24, height: 24 },
      modalTextContainer: { flex: 1, gap: spacing('x1') }
    })
  }, [vimble])
}

/** Merges the styles of each part. The caller's styles take precedence. */
export function createFinalStyles(
  defaults: ReturnType<typeof useDefaultStyles>,
  { layout, alignment, highlightMainPrice, styles = {} }: PriceDisplaySettings
) {
  // Anything but "horizontal", including undefined, gives the vertical layout.
  const isHorizontal = layout === 'horizontal'
  const { flatten } = StyleSheet
  // `flatten` skips falsy entries and lets later ones win, so the order inside each array is the
  // order of precedence. For a horizontal layout with alignment "flex-end", the container's
  // `alignItems` goes from "flex-start" to "center" to "flex-end". Properties that no later entry
  // sets, such as `flex: 1` of the price section, survive.
  return {
    container: flatten([
      defaults.container,
      isHorizontal && defaults.containerHorizontal,
      alignment && { alignItems: alignment },
      styles.container
    ]),
    priceSection: flatten([
      defaults.priceSection,
      isHorizontal && defaults.priceSectionHorizontal,
      styles.priceSection
    ]),
    mainPrice: flatten([defaults.mainPrice, highlightMainPrice && defaults.mainPriceHighlighted, styles.mainPrice]),
    priceRange: flatten([defaults.priceRange, styles.priceRange]),
    prefix: flatten([defaults.prefix, styles.prefix]),
    suffix: flatten([defaults.suffix, styles.suffix]),
    rightElement: flatten([defaults.rightElement, styles.rightElement]),
    leftElement: flatten([defaults.leftElement, styles.leftElement])
  }
}
