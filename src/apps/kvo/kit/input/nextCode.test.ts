import { nextCode } from './nextCode'

test.each([
  ['a digit at the end', '12', '123', '123'],
  ['a digit before the others', '123', '9123', '1239'],
  ['a code pasted behind three digits', '123', '123654321', '654321'],
  ['a code pasted before three digits', '123', '654321123', '654321'],
  ['a code with blanks', '', ' 123 456', '123456'],
  ['a code filled in over three digits', '123', '456123', '456123'],
  ['the first digit after a refused code, typed into the first box', '123456', '1123456', '1'],
  ['the first digit after a refused code, typed at the end', '123456', '1234567', '7'],
  ['a new code pasted behind a refused one', '123456', '123456654321', '654321'],
  ['a deleted digit', '1234', '123', '123'],
  ['another code over the whole', '123456', '654321', '654321']
])('%s', (_, code, text, next) => {
  expect(nextCode(code, text)).toBe(next)
})
