/** Browsers discard a page's files when it closes. */
export function clearFiles(): void {}
export const deleteStoredFiles = clearFiles
