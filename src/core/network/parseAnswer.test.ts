import { parseAnswer } from './parseAnswer'

test.each([
  ['an empty field is missing', '{"a":null,"b":{"c":null,"d":0},"e":[{"f":null}]}', { b: { d: 0 }, e: [{}] }],
  ['a list keeps its places', '[null,[null,"",false]]', [null, [null, '', false]]],
  ['an empty answer has nothing', 'null', undefined]
])('%s', (_, text, answer) => expect(parseAnswer(text)).toStrictEqual(answer))

test('where it says something of its own, null stays', () => {
  expect(parseAnswer('{"a":null}', { keepsNull: true })).toStrictEqual({ a: null })
})
