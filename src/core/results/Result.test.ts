import { failure, Loading, type Result, succeededOr, success } from './Result'

test.each<[Result<unknown>, unknown]>([
  [Loading, 'fallback'],
  [failure(new Error('no')), 'fallback'],
  [success(), 'fallback'],
  [success(null), 'fallback'],
  [success(0), 0],
  [success(''), '']
])('succeededOr(%j) returns %j', (result, expected) => {
  expect(succeededOr(result, 'fallback')).toBe(expected)
})
