/** Nothing to do: browsers discard a page's files when the page closes. */
export function clearFiles(): void {}
export const deleteStoredFiles = clearFiles
