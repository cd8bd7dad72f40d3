/** Nothing to do: only browsers can leave the app by loading another page. */
export const waitForPageUnload = async () => {}
