import { runInNewContext } from 'node:vm'
import { applyMaskingToString } from './applyMaskingToString'

test.each([
  ['', ''],
  ['a\r\nb\rc', 'a\nb\nc'],
  ['write to jo.tan@mail.example.com now', 'write to j*****@***** now'],
  ['a@b.cc.dd.ee', 'a*****@*****.ee'],
  ['a@host', 'a@host'],
  ['call 9123456', 'call 9123456'],
  ['call 9123 4567!', 'call9*****!'],
  ['12345678901234567', '1*****4567'],
  ['+65 9123 4567', '+6*****'],
  ['(65) 9123-4567', '6*****'],
  ['see https://mine.example/me', 'see www.h*****'],
  ['mine.com', 'www.m*****'],
  ['mine.com.sg/me and more', 'www.m***** and more'],
  ['mine.community', 'mine.community'],
  ['HTTPS://MINE.COM', 'HTTPS://MINE.COM'],
  ['Line ID: jotan or call', 'Line ID******* or call'],
  ['LineId jotan', 'LineId jotan'],
  ['not homezle . CO  here', 'not *****here']
])('%j is shown as %j', (text, shown) => expect(applyMaskingToString(text)).toBe(shown))

test('allowed and excluded texts aren’t masked', () => {
  expect(applyMaskingToString('Call 9123 4567', ['+65 9123 4567'])).toBe('Call 9123 4567')
  expect(applyMaskingToString('Call 9123 4567', ['9123'])).toBe('Call9*****')
  expect(applyMaskingToString('Line: jotan, a@b.cc', [], ['line'])).toBe('Line: jotan, a*****@*****')
})

test('a long text without anything to mask doesn’t take for ever', () => {
  const text = `${'a'.repeat(5000)} ${'- '.repeat(5000)}`
  // With catastrophic backtracking, this would take years. The timeout turns that into a failure.
  const shown = runInNewContext('mask()', { mask: () => applyMaskingToString(text) }, { timeout: 60_000 })
  expect(shown).toBe(text)
})
