import type { DrawingProps } from '@vimble/drawing/DrawingProps'
import { EllipseGradient } from './EllipseGradient'

const colors = ['#FF661F', '#FF9869']

export const EllipseGradientOrange = (props: DrawingProps) => <EllipseGradient colors={colors} {...props} />
