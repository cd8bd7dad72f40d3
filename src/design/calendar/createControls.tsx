import { StyleSheet, View } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import type { Glyph } from '../icon/Glyph'
import { ChevronDownSmallOutline } from '../icons/ChevronDownSmallOutline'
import { ChevronLeftSmallOutline } from '../icons/ChevronLeftSmallOutline'
import { ChevronRightSmallOutline } from '../icons/ChevronRightSmallOutline'
import { DefaultSurfaceForeground } from '../surface/DefaultSurfaceForeground'

export interface PageArrow {
  /** The month or years that the arrow leads to, for screen readers. */
  label: string
  disabled: boolean
  onPress: () => void
}

/** Limits the font scale, because the calendar's columns have a fixed width. */
export const MAX_FONT_SCALE = 1.3

interface ControlsProps {
  /** The month or years in view. Without a title, there are no arrows. */
  title?: string
  previous: PageArrow
  next: PageArrow
  year?: string
  showsYears: boolean
  toggleYears: () => void
}

export interface ControlsOptions {
  /** Centres the controls, without margins at the sides. */
  centred?: boolean
}

export function createControls({ Surface, Text, Icon }: Foundation, { centred = false }: ControlsOptions) {
  const Arrow = ({ icon, label, disabled, onPress }: PageArrow & { icon: Glyph }) => (
    <Surface.Pressable
      aria-label={label}
      disabled={disabled}
      borderRadius="full"
      foregroundColor={DefaultSurfaceForeground}
      style={styles.arrow}
      onPress={onPress}
    >
      <Icon icon={icon} color={disabled ? 'icon/inactive/primary' : undefined} />
    </Surface.Pressable>
  )

  return ({ title, previous, next, year, showsYears, toggleYears }: ControlsProps) => (
    <View style={[styles.controls, centred ? styles.centred : styles.spread]}>
      {title !== undefined && (
        <View style={styles.monthSelector}>
          <Arrow icon={ChevronLeftSmallOutline} {...previous} />
          <View style={styles.month} aria-live="polite">
            <Text
              typography={showsYears ? 'caption/xs' : 'label/s'}
              numberOfLines={1}
              maxFontSizeMultiplier={MAX_FONT_SCALE}
            >
              {title}
            </Text>
          </View>
          <Arrow icon={ChevronRightSmallOutline} {...next} />
        </View>
      )}
      <Surface.Pressable
        aria-expanded={showsYears}
        borderRadius="full"
        foregroundColor={DefaultSurfaceForeground}
        style={[styles.yearsToggler, title === undefined && styles.fullWidth]}
        onPress={toggleYears}
      >
        <Text typography="label/s">{year}</Text>
        <View style={showsYears && styles.turned}>
          <Icon icon={ChevronDownSmallOutline} />
        </View>
      </Surface.Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  controls: { flexDirection: 'row' },
  spread: { justifyContent: 'space-between', marginHorizontal: 16 },
  centred: { justifyContent: 'center' },
  monthSelector: {
    flexBasis: '60%',
    flexGrow: 0,
    flexShrink: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    gap: 4
  },
  // Set only a minimum width, because a range of years needs more space on the smallest phones.
  month: { minWidth: '40%', flexGrow: 0, flexShrink: 0, alignItems: 'center', justifyContent: 'center' },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  yearsToggler: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
    paddingHorizontal: 16
  },
  fullWidth: { width: '100%' },
  turned: { transform: [{ rotate: '180deg' }] }
})
