import { isEmail } from './isEmail'

test.each([
  ['Grace.Tan+work@Example.com', true],
  ['"grace tan"@example.co.th', true],
  ['grace@[10.0.0.1]', true],
  ['grace.example.com', false],
  ['grace@example', false],
  ['grace@example.c', false],
  ['grace..tan@example.com', false],
  ['grace@example.com ', false]
])('"%s" is an address: %s', (text, isMet) => {
  expect(isEmail(text)).toBe(isMet)
})
