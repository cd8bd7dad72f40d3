/** Replaces slashes, which document numbers may contain, but file names can't. */
export const withoutSlashes = (name: string): string => name.replace(/[/\\]/g, '-')
