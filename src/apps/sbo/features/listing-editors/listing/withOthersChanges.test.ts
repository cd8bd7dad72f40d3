import type { ApolloClient } from '@apollo/client'
import { createMediaApi } from '../../../base/media/createMediaApi'
import { withOthersChanges } from './withOthersChanges'

const mediaApi = createMediaApi('', 'https://pictures.example/sizes', 'https://pictures.example/originals')
const pictures = (names: string) => [...names].map(path => ({ path }))

test.each([
  ['keeps photos added by others, and drops those that they have deleted', 'abc', 'abcx', 'bcy', [], 'bcxy'],
  ['doesn’t restore a photo that was saved without a response and deleted since', 'ab', 'a', 'abx', ['abx'], 'a'],
  ['doesn’t restore it either if the next response was lost, too', 'ab', 'a', 'abx', ['abx', 'a'], 'a'],
  ['keeps all photos if the service doesn’t return its own', 'ab', 'abx', null, [], 'abx']
])('a changed list of photos %s', async (_, loadedInput, own, now, unconfirmed, sent) => {
  const listing = { images: now && pictures(now) }
  const client = { query: async () => ({ data: { listing } }) } as unknown as ApolloClient
  const { images } = await withOthersChanges(
    client,
    mediaApi,
    { id: '1', images: pictures(own) },
    { images: pictures(loadedInput) },
    unconfirmed.map(names => ({ images: pictures(names) }))
  )
  expect(images?.map(({ path }) => path).join('')).toBe(sent)
})

test('a 360° photo added by others is sent with its address', async () => {
  const client = { query: async () => ({ data: { listing: { photo360s: pictures('x') } } }) } as unknown as ApolloClient
  const { photo360s } = await withOthersChanges(client, mediaApi, { id: '1', photo360s: pictures('a') }, {}, [])
  expect(photo360s).toMatchObject([{ path: 'a' }, { path: 'x', fullPath: 'https://pictures.example/originals/x' }])
})

const own = { id: '1', description: { en_GB: 'Bright and quiet' } }
const loadedInput = { description: { en_GB: 'Bright', ms_MY: 'Cerah' } }
test.each([
  [
    'as others have changed it since',
    async () => ({ data: { listing: { description: { ms_MY: 'Tenang' } } } }),
    'Tenang'
  ],
  ['as loaded before, if it can’t be loaded now', () => Promise.reject(new Error('offline')), 'Cerah']
])('a description in one language is sent with the other one %s', async (_, query, ms_MY) => {
  const client = { query } as unknown as ApolloClient
  const { description } = await withOthersChanges(client, mediaApi, own, loadedInput, [])
  expect(description).toEqual({ en_GB: 'Bright and quiet', ms_MY })
})
