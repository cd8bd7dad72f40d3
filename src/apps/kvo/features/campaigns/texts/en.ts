import { faq } from './en/faq'
import { reports } from './en/reports'
import { setup } from './en/setup'

export const en = { ...setup, ...reports, ...faq }
