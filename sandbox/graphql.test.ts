import { Hono } from 'hono'
import { graphqlService } from './graphql'

const schema = `
  type Query { listing(id: Float!): Listing }
  type Mutation { rename(id: Float!, title: String!): Listing }
  type Listing { id: Float!, title: String!, price: Float }
`
const titles = new Map([[7, 'Maple Court']])
const listing = (id: number) => ({ id, title: titles.get(id), price: null, isSecret: true })

const app = new Hono().post(
  '/',
  graphqlService(schema, {
    listing: ({ id }: { id: number }) => listing(id),
    rename: ({ id, title }: { id: number; title: string }) => {
      titles.set(id, title)
      return listing(id)
    }
  }) as never
)

async function sendQuery(query: string, variables?: object) {
  const response = await app.request('/', { method: 'POST', body: JSON.stringify({ query, variables }) })
  return { status: response.status, ...(await response.json()) }
}

test('responses contain only the selected fields, with their aliases', async () => {
  const document = 'query One($id: Float!) { mine: listing(id: $id) { title price } }'
  expect(await sendQuery(document, { id: 7 })).toEqual({
    status: 200,
    data: { mine: { title: 'Maple Court', price: null } }
  })
})

test.each([
  ['{ listing(id: 7) { tittle } }', 'Cannot query field "tittle" on type "Listing"'],
  ['{ listing { title } }', 'Field "listing" argument "id" of type "Float!" is required'],
  ['mutation { rename(id: 7, title: "Oak Court") { name } }', 'Cannot query field "name"'],
  ['{ listing(id: 7) { title }', 'Syntax Error']
])('rejects %s, and changes nothing', async (document, message) => {
  const { status, data, errors } = await sendQuery(document)
  expect([status, data, errors[0].message]).toEqual([200, undefined, expect.stringContaining(message)])
  expect(titles.get(7)).toBe('Maple Court')
})
