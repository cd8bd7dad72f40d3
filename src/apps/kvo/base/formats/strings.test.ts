import {
  capitalize,
  capitalizeEveryWord,
  capitalizeFirstLetter,
  capitalizeFirstLetterEveryWord,
  removeDot,
  removeProtocolFromUrl,
  removeTags,
  renderBracketParsedText,
  replaceAt,
  toTitleCase,
  unescapeHtml
} from './strings'

test.each<[(text: never) => unknown, string | null | undefined, string | null | undefined]>([
  [capitalize, '', ''],
  [capitalize, undefined, undefined],
  [capitalize, 'cONDO', 'CONDO'],
  [capitalizeFirstLetter, 'cONDO', 'Condo'],
  [capitalizeFirstLetter, '', null],
  [capitalizeFirstLetterEveryWord, null, ''],
  [capitalizeFirstLetterEveryWord, 'ang  MO', 'Ang  Mo'],
  [capitalizeEveryWord, "o'neil 2nd-floor x_y", "O'Neil 2nd-Floor X_y"],
  [removeDot, 'Sdn. Bhd.', 'Sdn Bhd'],
  [removeProtocolFromUrl, '//host', 'host'],
  [removeProtocolFromUrl, 'https://host/?u=http://other', 'host/?u=http://other'],
  [removeProtocolFromUrl, 'ftp://host', 'ftp://host'],
  [removeProtocolFromUrl, 'HTTPS://host', 'HTTPS://host'],
  [removeTags, '<b>a</b> <STRONG>b</STRONG>', 'a b'],
  [removeTags, '<h1>a<br/><b class="x">', '<h1>a<br/><b class="x">'],
  [renderBracketParsedText, '<B>a</b><i>b</i>', 'a<i>b</i>'],
  [toTitleCase, 'I LOVE SG', 'I Love Sg'],
  [toTitleCase, 'NEW-YORK', 'New-York'],
  [toTitleCase, '3BHK UNIT, McNAIR', '3BHK Unit, McNAIR'],
  [toTitleCase, "5 QUEEN'S CLOSE, LORONG K, O'NEIL", "5 Queen's Close, Lorong K, O'Neil"],
  [toTitleCase, undefined, ''],
  [unescapeHtml, 'Tan &amp; Lee &#8211; &quot;A&#x2F;B&quot;', 'Tan & Lee – "A/B"'],
  [unescapeHtml, '&amp;lt;', '<'],
  [unescapeHtml, '&AMP;', '&AMP;']
])('%p of %j is %j', (change, text, result) => {
  expect(change(text as never)).toBe(result)
})

test.each([
  ['abcdef', 2, 'XY', 'abXYef'],
  ['abc', 5, 'X', 'abcX'],
  [[1, 2, 3], 1, 9, [1, 9, 3]],
  [[1, 2, 3], 5, 9, [1, 2, 3, 9]]
])('in %j at %i, %j gives %j', (target, position, replacement, result) => {
  const before = JSON.stringify(target)
  expect(replaceAt(target as string, position, replacement as string)).toEqual(result)
  expect(JSON.stringify(target)).toBe(before)
})
