import type { DrawingProps } from '@vimble/drawing/DrawingProps'
import { EllipseGradient } from './EllipseGradient'

const colors = ['#47FD65', '#5E7FFF', '#FF69D0']

export const EllipseGradientRainbow = (props: DrawingProps) => <EllipseGradient colors={colors} {...props} />
