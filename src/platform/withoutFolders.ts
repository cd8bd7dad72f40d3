/** Services number their papers with slashes; a file's name holds none. */
export const withoutFolders = (name: string): string => name.replace(/[/\\]/g, '-')
