/** Descriptions mark their line breaks as pages do. */
export const linesOf = (description: string) => description.split('<br/>').map(line => line.trim())
