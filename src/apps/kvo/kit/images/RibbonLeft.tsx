/*
 * Left end of the ribbon, with its notch reaching in to x 10.
 */
import type { DrawingProps } from '@vimble/drawing/DrawingProps'
import { RibbonEnd } from './RibbonEnd'

const shape = { outline: 'M2 6h30v26H2l8-13z', fold: 'M32 26v6h-9z', from: 0, to: 1, maskX: 2 }

export const RibbonLeft = (props: DrawingProps) => <RibbonEnd {...shape} {...props} />
