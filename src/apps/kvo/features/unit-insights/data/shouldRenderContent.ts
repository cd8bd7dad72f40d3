/** Lists count as content even when they are empty, texts only with a letter in them. */
export const shouldRenderContent = (content: unknown): boolean =>
  typeof content === 'string' ? content.trim() !== '' : content != null && content !== false && content !== 0
