/** Fallback for insecure pages, which have no `navigator.clipboard`. */
function copySelected(text: string): boolean {
  const field = Object.assign(document.createElement('textarea'), { value: text })
  document.body.append(field)
  field.select()
  const isCopied = document.execCommand('copy')
  field.remove()
  return isCopied
}

export const clipboard = {
  /** Rejects if the browser refuses, for example because the last press was too long ago. */
  async write(text: string): Promise<void> {
    try {
      await navigator.clipboard.writeText(text)
    } catch (error) {
      if (!copySelected(text)) throw error
    }
  }
}
