// A local part of words or of a quoted text; then an address in brackets, or labels that end in a domain.
const email =
  /^(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})$/

/** What forms ask of their fields. */
export const validations = {
  email: (text: string): boolean => email.test(text.toLowerCase()),
  /** Finds the words in a message that tell what was done to a listing. */
  regexListingActions:
    /reposted|extended|activated|reactivated|โพสต์ใหม่|เปิดใช้งาน|diaktifkan|diaktifkan kembali|mem-posting ulang/g
}
