import type { sheets as en } from '../en/sheets'

export const sheets: typeof en = {
  'scrollable_tabs.search': 'ค้นหา'
}
