/** Index of the Leads tab among the tabs with a collapsible header. */
export const tab = 3
