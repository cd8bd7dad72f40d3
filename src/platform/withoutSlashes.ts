/** Services use slashes in document numbers, but file names can't contain any. */
export const withoutSlashes = (name: string): string => name.replace(/[/\\]/g, '-')
