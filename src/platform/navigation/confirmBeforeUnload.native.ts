/** Nothing to do: only browsers have a page that can be reloaded or closed. */
export const confirmBeforeUnload = (_hasUnsavedChanges: () => boolean) => () => {}
export const allowPageUnload = () => {}
