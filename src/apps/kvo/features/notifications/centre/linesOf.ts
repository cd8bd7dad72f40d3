/** Splits a description at its `<br/>` tags. */
export const linesOf = (description: string) => description.split('<br/>').map(line => line.trim())
