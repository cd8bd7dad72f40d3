import type { sheets as en } from '../en/sheets'
import type { Translated } from '../Texts'

export const sheets: Translated<typeof en> = {
  'scrollable_tabs.search': 'ค้นหา'
}
