import { escapeRegExp } from '@core/texts/escapeRegExp'
import { settings } from '@platform/build/settings'

export type MaskingType = 'email' | 'phone' | 'website' | 'line' | 'competitorName'

export interface Masking {
  type: MaskingType
  pattern: RegExp
  mask: (match: string) => string
}

const label = '[A-Za-z0-9](?:[A-Za-z0-9-]{0,61}[A-Za-z0-9])?'
const host = '[-A-Za-z0-9@:%._+~#=]{1,256}'
const path = '[-A-Za-z0-9()@:%_+.~#?&/=]*'
const wordEnd = '(?![A-Za-z0-9_])'
const ending = '(?:com|me|com.sg|com.id|com.my|com.th|sg|id|my|th)'

const lineOpening = '(?:LineId|Line Id|Line-Id|ไอดีไลด์|Line ID|Line ?@|Line ?:|Line ?- |Line ?:-)'

const { name, ending: competitorEnding } = settings.competitor
const eitherCase = (text: string) => [...text].map(char => `[${char.toLowerCase()}${char.toUpperCase()}]`).join('')

/** All maskings, in the order in which they are applied. Text that has been masked isn't searched again. */
export const maskings: readonly Masking[] = [
  {
    type: 'email',
    pattern: new RegExp(`[A-Za-z0-9.!#$%&*+/=?^_\`{|}~-]+@${label}(?:\\.{1,2}${label}){1,2}`, 'g'),
    mask: match => `${match.trim().charAt(0)}*****@*****`
  },
  {
    type: 'phone',
    pattern: /(?:[-+() ]*[0-9]){8,13}/g,
    mask: match => {
      const number = match.trim().replace('(', '')
      return `${number.slice(0, number.startsWith('+') ? 2 : 1)}*****`
    }
  },
  {
    type: 'website',
    pattern: new RegExp(
      `(?:https?://)?(?:www.)?${host}\\.${ending}${wordEnd}${path}|(?:https?://|www.)${host}\\.[A-Za-z0-9()]{2,8}${wordEnd}${path}`,
      'g'
    ),
    mask: match => `www.${match.trim().charAt(0)}*****`
  },
  {
    type: 'line',
    pattern: new RegExp(`${lineOpening}[-:]? ?[@A-Za-z0-9][^\\s<>]*`, 'g'),
    mask: match => match.replace(/ ?[@:].*$/s, '*******')
  },
  {
    type: 'competitorName',
    pattern: new RegExp(`${escapeRegExp(name)}\\s*\\.?\\s*${eitherCase(competitorEnding)}\\s*`, 'g'),
    mask: () => '*****'
  }
]
