/** Links followed in a frame stay in the browser's history: what comes next has to lie above them. */
export const leaveFrame = () => window.history.pushState(null, '')
