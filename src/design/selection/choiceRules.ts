import type { PressableState } from '../surface/pressableState'
import type { ColorToken } from '../theme/tokenPaths'

/** State that decides the colours of a chip or a tile. */
export interface ChoiceState {
  checked?: boolean
  state?: PressableState
}

export function choiceBorder({ checked, state }: ChoiceState): ColorToken {
  if (state?.disabled) return 'border/inactive/primary'
  return checked ? 'border/active/tertiary' : 'border/active/primary'
}

export function choiceText({ checked, state }: ChoiceState): ColorToken {
  if (state?.disabled) return 'text/inactive/tertiary'
  return checked ? 'text/active/primary' : 'text/active/secondary'
}

export function choiceIcon({ checked, state }: ChoiceState): ColorToken {
  if (state?.disabled) return 'icon/inactive/primary'
  return checked ? 'icon/active/primary' : 'icon/active/secondary'
}
