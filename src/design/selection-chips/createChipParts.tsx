import { cloneElement, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import type { GlyphProps } from '../icon/Glyph'
import { requireIcon } from '../icon/requireIcon'
import { type ChoiceState, choiceIcon, choiceText } from '../selection/choiceRules'
import { DEFAULT_ICON_SIZE } from '../selection/sizes'
import type { TextProps } from '../text/createText'

export interface ChipIconProps extends GlyphProps {
  /** A single icon element. */
  children?: ReactNode
  iconSize?: number
}

/** Creates the parts of one kind of chip. They read the chip's state with `useChip`. */
export function createChipParts({ useVimble, Text }: Foundation, useChip: () => ChoiceState) {
  const Label = ({ style, ...rest }: TextProps) => (
    <Text typography="label/s" color={choiceText(useChip())} {...rest} style={[styles.label, style]} />
  )

  const Icon = ({ children, iconSize = DEFAULT_ICON_SIZE, ...rest }: ChipIconProps) =>
    cloneElement(requireIcon(children), {
      width: iconSize,
      height: iconSize,
      fill: useVimble().color(choiceIcon(useChip())),
      ...rest
    })

  return { Label, Icon }
}

const styles = StyleSheet.create({ label: { alignItems: 'center', flexShrink: 1 } })
