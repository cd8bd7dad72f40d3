/** Alerts, tips, empty states and failures. */
export const messages = {}
