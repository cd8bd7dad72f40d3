/** Nothing to do: only browsers need help with the Enter key. */
export function pressLinksByEnter() {}
