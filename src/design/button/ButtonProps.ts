import type { ReactElement, ReactNode } from 'react'
import type { PressableSurfaceProps } from '../surface/SurfaceProps'

/** What every button takes beside its variant. */
export interface ButtonProps extends Omit<PressableSurfaceProps, 'children' | 'disabled'> {
  disabled?: boolean
  /** Shows a spinner in place of the content and ignores presses. */
  loading?: boolean
  children?: ReactNode
}

export interface IconOnlyButtonProps extends ButtonProps {
  small?: boolean
  /** One icon. */
  children: ReactElement
}
