/** Only needed in browsers. */
export function pressLinksByEnter() {}
