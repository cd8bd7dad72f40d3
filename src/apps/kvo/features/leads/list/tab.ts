/** The place of this tab among those whose headers give way. */
export const tab = 3
