import { path } from './path'

test.each([
  [7, 'v1/agents/7/posts'],
  ['a/b?c=1#d', 'v1/agents/a%2Fb%3Fc%3D1%23d/posts'],
  ['50%', 'v1/agents/50%25/posts'],
  ['...', 'v1/agents/.../posts']
])('the ID %j is one segment of the path', (id, expected) => expect(path`v1/agents/${id}/posts`).toBe(expected))

test.each(['.', '..'])('rejects the ID "%s", which would lead to another address', id => {
  expect(() => path`v1/agents/${id}/posts`).toThrow('cannot be a segment of a path')
})
