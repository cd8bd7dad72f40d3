/** Whether a text can be an address, or will be one once the environment is put in. */
export const verifyUrl = (text: string): boolean =>
  text.includes('.<ENV>') || /^(?:https?:\/\/)?[\w.-]+\.[\w.-][\w.~:/?#[\]@!$&'()*+,;=-]+$/i.test(text)
