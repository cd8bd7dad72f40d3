import { splitByPattern } from './MarkedText'

test.each([
  ['Taman Desa, Jalan desa', /\bdesa/i, 'Taman [Desa], Jalan [desa]'],
  ['012 345', /2\s*3/, '01[2 3]45'],
  ['Desa', /x*/, 'Desa'],
  ['', /a/, '']
])('in "%s", %s finds %s', (text, pattern, marked) => {
  const passages = splitByPattern(text, pattern)
  expect(passages.map(({ passage, isMarked }) => (isMarked ? `[${passage}]` : passage)).join('')).toBe(marked)
})
