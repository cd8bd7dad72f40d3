/** Returns whether a text looks like a URL, or will once its <ENV> placeholder is replaced. */
export const verifyUrl = (text: string): boolean =>
  text.includes('.<ENV>') || /^(?:https?:\/\/)?[\w.-]+\.[\w.-][\w.~:/?#[\]@!$&'()*+,;=-]+$/i.test(text)
