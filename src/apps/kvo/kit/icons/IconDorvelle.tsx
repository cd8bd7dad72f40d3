import { createIconFont } from '@vimble/icon/createIconFont'
import { memo } from 'react'
import { Icons } from './Icons'
import selection from './selection.json'

export type GlyphName = (typeof Icons)[keyof typeof Icons]

const { Glyph, load } = createIconFont<GlyphName>(require('./IconDorvelle.ttf'), selection)

export const loadIcons = load

export const IconDorvelle = Object.assign(memo(Glyph), { icons: Icons })
