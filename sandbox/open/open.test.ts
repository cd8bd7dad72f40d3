import { buildSchema } from 'graphql'
import { createSandbox } from '../createSandbox'
import { asList, asNumber, asText, empty, firstItem, leftOut, renamedTo } from './forms'
import { reshape } from './reshape'
import { undocumentedNameErrors } from './undocumentedNameErrors'

test('fields take the other forms in the table, at any depth', () => {
  const table = {
    '/leads': { 'items.*.id': [asText, asNumber], 'items.*.tags': [empty, firstItem] },
    'GET /leads/*': { total: [leftOut], 'items.*.from': [renamedTo('sender'), asList] },
    'POST /leads': { items: [leftOut] },
    '/listings': { items: [leftOut] }
  }
  const response = { total: 1, items: [{ id: 7, from: 'Mei', tags: ['new'] }, { id: 8 }] }
  expect(reshape('GET', '/leads/all', response, 1, table)).toEqual({
    items: [{ id: '7', sender: 'Mei', tags: null }, { id: '8' }]
  })
  expect(reshape('GET', '/leads/all', response, 2, table)).toEqual({
    items: [{ id: 7, from: ['Mei'], tags: 'new' }, { id: 8 }]
  })
})

test('documents can only use documented names', async () => {
  const schema = buildSchema(`
    input Search { text: String, order: Int }
    type Query { listings(search: Search, limit: Int): [Listing] }
    type Listing { id: ID, statusDate: String }
  `)
  const unknownNames = async (source: string) =>
    (
      await undocumentedNameErrors(schema, source, '', {
        types: ['Search'],
        lacks: ['Listing.statusDate', 'Search.order', 'Query.listings.limit']
      })
    ).map(({ message }) => /"(.*)"/.exec(message)?.[1])
  expect(await unknownNames('query ($a: Search!, $id: ID) { listings(search: $a) { id } }')).toEqual([])
  expect(
    await unknownNames('{ listings(search: { order: 1 }, limit: 2) { statusDate ...A } } fragment A on Listing { id }')
  ).toEqual(['Search.order', 'Query.listings.limit', 'Listing.statusDate', 'Listing'])
})

test('the fault "open" stays when others are added or cleared', async () => {
  const sandbox = createSandbox({ fault: 'open' })
  const { agent, accessToken } = sandbox.signIn('agent.sg@example.com')
  const cover = async () => {
    const path = `http://localhost:4010/bff/v1/listingManagement?agent_id=${agent.id}&status_code=ACT`
    const response = await sandbox.fetch(new Request(path, { headers: { authorization: `Bearer ${accessToken}` } }))
    return response.ok ? (await response.json()).listings[0].media.cover : response.status
  }
  sandbox.faults.plan({ kind: '503', times: 1 })
  expect(await cover()).toBe(503)
  sandbox.faults.clear()
  expect(await cover()).toEqual({ V550: expect.any(String) })
})
