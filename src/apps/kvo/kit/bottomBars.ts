import { observable } from 'mobx'

/** How far the bars that lie over every screen reach up from its lower edge; 0 while they are away. */
export const bottomBars = observable({
  /** The main tabs, while they are in front. */
  tabs: 0,
  /** The buttons at the foot of the screen in front; see `useFooterBar`. */
  footer: 0,
  /** The notice of a lost connection, which stays until it is pressed. */
  offline: 0
})
