/** A page's files go with it. */
export function clearFiles(): void {}
export const forgetFiles = clearFiles
