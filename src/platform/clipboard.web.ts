/** The older way, which also works for pages that the browser does not trust. */
function copySelected(text: string): boolean {
  const field = Object.assign(document.createElement('textarea'), { value: text })
  document.body.append(field)
  field.select()
  const isCopied = document.execCommand('copy')
  field.remove()
  return isCopied
}

export const clipboard = {
  /** Fails where the browser allows it no more, as a while after a press. */
  async write(text: string): Promise<void> {
    try {
      await navigator.clipboard.writeText(text)
    } catch (error) {
      if (!copySelected(text)) throw error
    }
  }
}
