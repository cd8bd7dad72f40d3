export const getFieldOptions = <E extends { readonly type: string }>(type: string, entries: readonly E[]): E[] =>
  entries.filter(entry => entry.type === type)
