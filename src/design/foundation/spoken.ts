// What the components themselves say to screen readers, where no screen gives them better words.
const words = {
  en: {
    clearDate: 'Clear the date',
    close: 'Close',
    more: 'More',
    next: 'Next',
    previous: 'Previous',
    remove: 'Remove'
  },
  th: {
    clearDate: 'ล้างวันที่',
    close: 'ปิด',
    more: 'เพิ่มเติม',
    next: 'ถัดไป',
    previous: 'ก่อนหน้า',
    remove: 'ลบ'
  }
}

let language: keyof typeof words = 'en'

/** Start-up chooses once: a change of language starts the app again. */
export function setSpokenLanguage(locale: string): void {
  language = locale.startsWith('th') ? 'th' : 'en'
}

export const spoken = (word: keyof typeof words.en): string => words[language][word]
