import { faq } from './th/faq'
import { reports } from './th/reports'
import { setup } from './th/setup'

export const th = { ...setup, ...reports, ...faq }
