import { localeSingularOrMultiple } from './localeSingularOrMultiple'

test.each([
  [1, 'days_singular'],
  [0, 'days_plural'],
  [2, 'days_plural']
])('a count of %i uses %s', (count, id) => {
  expect(localeSingularOrMultiple('days' as never, count)).toBe(id)
})
