import { observable } from 'mobx'

/** Bottom edge of the tip on the home screen, whose content begins below it. 0 without a tip. */
export const tooltipBottom = observable.box(0)
