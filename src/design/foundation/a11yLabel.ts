import { setPageLanguage } from '@platform/accessibility/pageLanguage'

// Default labels for screen readers, by language.
const words = {
  en: {
    back: 'Back',
    clearDate: 'Clear the date',
    clearSearch: 'Clear the search',
    close: 'Close',
    loading: 'Loading',
    more: 'More',
    next: 'Next',
    pause: 'Pause',
    play: 'Play',
    position: 'Position in the video',
    previous: 'Previous',
    remove: 'Remove'
  },
  th: {
    back: 'ย้อนกลับ',
    clearDate: 'ล้างวันที่',
    clearSearch: 'ล้างคำค้นหา',
    close: 'ปิด',
    loading: 'กำลังโหลด',
    more: 'เพิ่มเติม',
    next: 'ถัดไป',
    pause: 'หยุดชั่วคราว',
    play: 'เล่น',
    position: 'ตำแหน่งในวิดีโอ',
    previous: 'ก่อนหน้า',
    remove: 'ลบ'
  }
}

let language: keyof typeof words = 'en'

/**
 * Sets the language of the default screen-reader texts. Called at start-up, and by Kelvaro with the agent's language.
 */
export function setA11yLanguage(locale: string): void {
  language = locale.startsWith('th') ? 'th' : 'en'
  setPageLanguage(language)
}

export const a11yLabel = (word: keyof typeof words.en): string => words[language][word]
