/** Returns the initials of a name's first two words. Defaults to "R" for a reviewer without a name. */
export const initialsOf = (name?: string | null): string =>
  name?.trim()
    ? name
        .trim()
        .split(/\s/)
        .slice(0, 2)
        .map(word => ([...word][0] ?? '').toUpperCase())
        .join('')
    : 'R'
