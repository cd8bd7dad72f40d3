import { matchesIn } from './matchesIn'

const marked = (text: string, query: string) =>
  matchesIn(text, query)
    .map(part => (part.isMatch ? `[${part.text}]` : part.text))
    .join('')

test.each([
  ['Marlowe Quays', 'marlowe ', '[Marlowe] Quays'],
  ['Tower A (North) + Tower B', 'tower', '[Tower] A (North) + [Tower] B'],
  ['Tower A (North) + Tower B', '(', 'Tower A [(]North) + Tower B'],
  ['Tower A (North) + Tower B', '+', 'Tower A (North) [+] Tower B'],
  ['ลุมพินี อาร์เดน', 'อาร์', 'ลุมพินี [อาร์]เดน'],
  ['Alder Crest', '', 'Alder Crest'],
  ['Alder Crest', 'x', 'Alder Crest']
])('%s, searched for "%s"', (text, query, expected) => expect(marked(text, query)).toBe(expected))
