/*
 * Checks where `splitByPattern` cuts by bracketing the matches and joining the chunks, so a lost
 * or repeated character fails too.
 */
import { splitByPattern } from './splitByPattern'

test.each([
  ['Taman Desa, Jalan desa', /\bdesa/i, 'Taman [Desa], Jalan [desa]'],
  ['012 345', /2\s*3/, '01[2 3]45'],
  ['Desa', /x*/, 'Desa'],
  ['', /a/, '']
])('in "%s", %s finds %s', (text, pattern, marked) => {
  const chunks = splitByPattern(pattern, text).map(({ start, end, highlight }) => {
    const chunk = text.slice(start, end)
    return highlight ? `[${chunk}]` : chunk
  })
  expect(chunks.join('')).toBe(marked)
})
