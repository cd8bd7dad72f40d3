// The local part is words separated by dots, or a quoted string. The domain is an IP address in brackets, or a name.
const email =
  /^(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})$/

/** Whether the text is exactly one e-mail address. */
export const isEmail = (text: string): boolean => email.test(text.toLowerCase())
