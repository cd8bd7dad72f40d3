import { observable } from 'mobx'

/** How far down the tip in front of the home screen reaches, whose content begins below it. */
export const tipEnd = observable.box(0)
