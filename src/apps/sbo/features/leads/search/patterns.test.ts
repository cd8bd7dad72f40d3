import { splitByPattern } from '@vimble/text/splitByPattern'
import { createRegexEmail, createRegexPattern, createRegexText, createRegexWords } from './patterns'

const mark = (text: string, pattern?: RegExp) =>
  (pattern ? splitByPattern(pattern, text) : [{ start: 0, end: text.length, highlight: false }])
    .map(({ start, end, highlight }) => (highlight ? `[${text.slice(start, end)}]` : text.slice(start, end)))
    .join('')

test.each([
  ['joh', '[Joh]n [Joh]nson'],
  ['son', 'John Johnson'],
  // The word that was typed first wins.
  ['jo  john', '[Jo]hn [Jo]hnson'],
  ['  ', 'John Johnson']
])('"%s" highlights the starts of words: %s', (typed, marked) =>
  expect(mark('John Johnson', createRegexWords(typed))).toBe(marked)
)

test.each([
  [createRegexWords("o'neil"), 'Liam O’Neil', 'Liam [O’Neil]'],
  [createRegexWords('(a+ desa'), 'Taman Desa (A+)', 'Taman [Desa] (A+)'],
  [createRegexEmail(' JOHN.d'), 'john.doe@example.com', '[john.d]oe@example.com'],
  [createRegexEmail('doe'), 'john.doe@example.com', 'john.doe@example.com'],
  [createRegexEmail('john.d'), 'johnxdoe@example.com', 'johnxdoe@example.com'],
  [createRegexPattern('+60 1234'), '+60 12 345', '[+60 12 34]5'],
  [createRegexPattern('1234'), '12-345', '12-345'],
  [createRegexPattern(' '), '12 345', '12 345'],
  [createRegexText('61'), '361061', '3[61]0[61]']
])('%s in "%s"', (pattern, text, marked) => expect(mark(text, pattern)).toBe(marked))
