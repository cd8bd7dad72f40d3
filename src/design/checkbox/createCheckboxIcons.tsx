import { cloneElement, type ReactNode } from 'react'
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native'
import { a11yLabel } from '../foundation/a11yLabel'
import type { Foundation } from '../foundation/createFoundation'
import type { GlyphProps } from '../icon/Glyph'
import { requireIcon } from '../icon/requireIcon'
import { ChevronDownSmallOutline } from '../icons/ChevronDownSmallOutline'
import { ChevronTopSmallOutline } from '../icons/ChevronTopSmallOutline'
import { HIT_SLOP } from '../selection/sizes'
import { HitArea } from '../surface/HitArea'
import type { CheckboxState } from './createCheckboxIndicator'

interface CheckboxIconProps extends GlyphProps {
  /** A single icon element. */
  children?: ReactNode
  iconSize?: number
}

interface ChevronProps extends ViewProps {
  isExpanded?: boolean
  /** Without a handler, a press on the chevron presses the row. */
  onPressIcon?: () => void
}

export function createCheckboxIcons({ useVimble }: Foundation, useCheckbox: () => CheckboxState) {
  const CheckboxIcon = ({ children, iconSize = 24, ...rest }: CheckboxIconProps) => {
    const { disabled } = useCheckbox().state
    return cloneElement(requireIcon(children, 'Component must be a valid element'), {
      width: iconSize,
      height: iconSize,
      fill: useVimble().color(disabled ? 'icon/inactive/primary' : 'icon/active/secondary'),
      ...rest
    })
  }
  CheckboxIcon.displayName = 'Checkbox.Icon'

  const CheckboxIconChevronDown = ({ isExpanded = false, onPressIcon, style, ...rest }: ChevronProps) => {
    const icon = <CheckboxIcon>{isExpanded ? <ChevronTopSmallOutline /> : <ChevronDownSmallOutline />}</CheckboxIcon>
    if (!onPressIcon)
      return (
        <View {...rest} style={[style, styles.untouchable]}>
          {icon}
        </View>
      )
    return (
      <Pressable
        role="button"
        aria-label={a11yLabel('more')}
        aria-expanded={isExpanded}
        hitSlop={HIT_SLOP}
        {...rest}
        style={style}
        onPress={onPressIcon}
      >
        {icon}
        <HitArea slop={HIT_SLOP} />
      </Pressable>
    )
  }
  CheckboxIconChevronDown.displayName = 'Checkbox.IconChevronDown'

  return { CheckboxIcon, CheckboxIconChevronDown }
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } })
