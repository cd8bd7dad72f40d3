/** Sheets, cards, bars and modals. */
export const sheets = {}
