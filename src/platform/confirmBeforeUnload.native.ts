/** Only browsers have a page that can be reloaded or closed. */
export const confirmBeforeUnload = (_wouldLose: () => boolean) => () => {}
export const allowPageUnload = () => {}
