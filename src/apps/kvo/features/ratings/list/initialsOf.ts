/** Of the first two words of a name; "R" stands for a reviewer without one. */
export const initialsOf = (name?: string | null): string =>
  name?.trim()
    ? name
        .trim()
        .split(/\s/)
        .slice(0, 2)
        .map(word => ([...word][0] ?? '').toUpperCase())
        .join('')
    : 'R'
