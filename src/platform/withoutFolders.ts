/** Services use slashes in document numbers, but file names can't contain any. */
export const withoutFolders = (name: string): string => name.replace(/[/\\]/g, '-')
