import type { ColorToken } from '../theme/tokenPaths'

interface FieldState {
  error?: boolean
  disabled?: boolean
  focused?: boolean
}

type Rule = (state: FieldState) => ColorToken

const rule =
  (error: ColorToken, disabled: ColorToken, otherwise: ColorToken): Rule =>
  state => {
    if (state.error === true) return error
    return state.disabled === true ? disabled : otherwise
  }

const restingBorder = rule('border/error/primary', 'border/inactive/primary', 'border/active/primary')
const focusedBorder = rule('border/error/primary', 'border/inactive/primary', 'border/active/tertiary')

export const borderColor: Rule = state => (state.focused === true ? focusedBorder : restingBorder)(state)
export const backgroundColor = rule('fill/error/secondary', 'fill/inactive/primary', 'fill/neutral/secondary')
export const inputTextColor = rule('text/error/primary', 'text/inactive/primary', 'text/active/primary')
export const iconColor = rule('icon/error/primary', 'icon/inactive/tertiary', 'icon/active/primary')
export const helpTextColor = rule('text/error/primary', 'text/inactive/primary', 'text/active/secondary')
export const textBackgroundColor = rule('fill/error/primary', 'fill/inactive/tertiary', 'fill/transparency/primary')
export const textTextColor = rule('text/error/secondary', 'text/inactive/primary', 'text/active/primary')
