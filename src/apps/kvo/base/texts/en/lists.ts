/** Long lists, tools, the verified-agent card and the entry to a new listing. */
export const lists = {}
