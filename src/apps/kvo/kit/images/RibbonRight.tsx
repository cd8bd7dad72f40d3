/*
 * Mirror image of `RibbonLeft`: the notch reaches x 22 and the gradient runs backwards.
 */
import type { DrawingProps } from '@vimble/drawing/DrawingProps'
import { RibbonEnd } from './RibbonEnd'

const shape = { outline: 'M30 6H0v26h30l-8-13z', fold: 'M0 26v6h9z', from: 1, to: 0, maskX: 0 }

export const RibbonRight = (props: DrawingProps) => <RibbonEnd {...shape} {...props} />
