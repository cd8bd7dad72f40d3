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

/** An icon from the icon font. Set its size and colour with `fontSize` and `color` in its style. */
export const Icon = memo(({ iconName, ...rest }: IconProps) => <Glyph name={iconName} {...rest} />)
