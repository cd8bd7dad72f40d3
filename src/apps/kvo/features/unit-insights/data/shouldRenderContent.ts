/** Returns whether there is something to show. Empty lists count, but blank texts don't. */
export const shouldRenderContent = (content: unknown): boolean =>
  typeof content === 'string' ? content.trim() !== '' : content != null && content !== false && content !== 0
