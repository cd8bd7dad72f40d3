/** An app has no page that could go. */
export const askBeforePageGoes = (_wouldLose: () => boolean) => () => {}
export const letPageGo = () => {}
