import { parseResponse } from './parseResponse'

test.each([
  ['removes empty fields', '{"a":null,"b":{"c":null,"d":0},"e":[{"f":null}]}', { b: { d: 0 }, e: [{}] }],
  ['keeps nulls in lists', '[null,[null,"",false]]', [null, [null, '', false]]],
  ['an empty response is undefined', 'null', undefined]
])('%s', (_, text, answer) => expect(parseResponse(text)).toStrictEqual(answer))

test('keeps null where it has a meaning of its own', () => {
  expect(parseResponse('{"a":null}', { keepsNull: true })).toStrictEqual({ a: null })
})
