// A local part of words or of a quoted text; then an address in brackets, or labels that end in a domain.
const email =
  /^(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})$/

/** Whether the text is one e-mail address, and nothing besides. */
export const isEmail = (text: string): boolean => email.test(text.toLowerCase())
