/** Adds an entry to the browser's history for the next screen, after the entries of links followed in the iframe. */
export const leaveFrame = () => window.history.pushState(null, '')
