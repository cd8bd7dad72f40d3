/** For browsers alone. */
export function pressLinksByEnter() {}
