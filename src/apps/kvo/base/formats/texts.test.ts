import { decodingHtmlEntities } from './decodingHtmlEntities'
import { replaceNumbers } from './numbers'
import { parseMultilanguageString } from './parseMultilanguageString'

const both = '<en>Lake\nView</en><th>วิวทะเลสาบ</th><th>2</th>'

test.each([
  [both, 'en', 'Lake\nView'],
  [both, 'th', 'วิวทะเลสาบ'],
  [both, 'ms', both],
  ['<th>ทะเลสาบ', 'th', '<th>ทะเลสาบ'],
  ['Lake', 'th', 'Lake'],
  [null, 'en', '']
])('%j in the language "%s" is %j', (text, locale, part) => {
  expect(parseMultilanguageString(text, locale)).toBe(part)
})

test.each([
  ['Tan &amp; Lee&#39;s &#x2018;Loft&rsquo;', "Tan & Lee's ‘Loft’"],
  ['&amp;lt;b&amp;gt;', '&lt;b&gt;'],
  ['&unknown; &#x110000; AT&T; R&D', '&unknown; &#x110000; AT&T; R&D'],
  [undefined, '']
])('%j is decoded to %j', (text, plain) => {
  expect(decodingHtmlEntities(text)).toBe(plain)
})

test.each([
  ['Well, 1,250 of 3,000 credits', 'Well, $& of 3,000 credits'],
  ['No credits', 'No credits']
])('replaces the first number of "%s"', (text, replaced) => {
  expect(replaceNumbers(text, '$&')).toBe(replaced)
})
