/** Links followed in a frame stay in the browser's history. A new entry puts the next screen above them. */
export const leaveFrame = () => window.history.pushState(null, '')
