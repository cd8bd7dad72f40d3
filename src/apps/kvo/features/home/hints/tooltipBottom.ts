import { observable } from 'mobx'

/** Bottom edge of the home screen's tooltip. The content begins below it. 0 without a tooltip. */
export const tooltipBottom = observable.box(0)
