import { isEmail } from '@core/forms/isEmail'

const date =
  /^(0?[1-9]|[12]\d|3[01]) (?:(Jan(?:uary)?|Mar(?:ch)?|May|July?|Aug(?:ust)?|Oct(?:ober)?|Dec(?:ember)?)|(Feb(?:ruary)?)|Apr(?:il)?|June?|Sep(?:t(?:ember)?)?|Nov(?:ember)?) (1[6-9]\d\d|[2-9]\d{3})$/

export const validations = {
  required: (value: unknown): boolean => Boolean(value),
  email: isEmail,
  /** Accepts digits, with or without spaces and hyphens. */
  number: (value: unknown): boolean => /^[\d\s-]+$/.test(String(value)),
  minLength: (text = '', length = 0): boolean => text.length >= length,
  maxLength: (text = '', length = 0): boolean => text.length <= length,
  password: (text: string): boolean => text.length >= 8 && [/\d/, /[a-z]/, /[A-Z]/].every(kind => kind.test(text)),
  /** Accepts only dates that exist, such as "5 Sept 2023". */
  ddMMMyyDate: (text = ''): boolean => {
    const [found, day, long, february, year] = text.match(date) ?? []
    if (!found) return false
    if (february) return Number(day) <= new Date(Number(year), 2, 0).getDate()
    return Number(day) <= (long ? 31 : 30)
  },
  /** Matches words such as "reposted" and "activated" in English, Thai and Malay. */
  regexListingActions:
    /reposted|extended|activated|reactivated|โพสต์ใหม่|เปิดใช้งาน|diaktifkan|diaktifkan kembali|mem-posting ulang/g
}
