import { createIconFont } from '@vimble/icon/createIconFont'
import { memo } from 'react'
import type { TextProps } from 'react-native'
import type { GlyphName } from './GlyphName'
import selection from './selection.json'

export interface IconProps extends Omit<TextProps, 'children'> {
  iconName: GlyphName
}

const { Glyph, load } = createIconFont<GlyphName>(require('./IconSembrio.ttf'), selection)

export const loadIcons = load

/** A glyph of the icon font. `fontSize` and `color` in its style set the look. */
export const Icon = memo(({ iconName, ...rest }: IconProps) => <Glyph name={iconName} {...rest} />)
