/*
 * Defines the types of checkbox and finds the glyph for a type and state.
 */
import { type GlyphName, IconDorvelle } from '../icons/IconDorvelle'

export const CheckboxType = { Circle: 'circle', Square: 'square' } as const
export type CheckboxType = (typeof CheckboxType)[keyof typeof CheckboxType]

const { RadioBoxBlank, CheckCircled, SquareBlank, MultiselectCheckbox } = IconDorvelle.icons

/**
 * The order matters: unticked first, ticked second, because `getIconName` uses the state as index
 * 0 or 1.
 */
const glyphs = {
  [CheckboxType.Circle]: [RadioBoxBlank, CheckCircled],
  [CheckboxType.Square]: [SquareBlank, MultiselectCheckbox]
} as const

export const getIconName = (type: CheckboxType, isChecked: boolean): GlyphName => glyphs[type][isChecked ? 1 : 0]
