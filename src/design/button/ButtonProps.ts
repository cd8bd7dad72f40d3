import type { ReactElement, ReactNode } from 'react'
import type { PressableSurfaceProps } from '../surface/SurfaceProps'

/** Props that all buttons share. */
export interface ButtonProps extends Omit<PressableSurfaceProps, 'children' | 'disabled'> {
  disabled?: boolean
  /** Shows a spinner in place of the content and ignores presses. */
  loading?: boolean
  children?: ReactNode
}

export interface IconOnlyButtonProps extends ButtonProps {
  small?: boolean
  children: ReactElement
}
