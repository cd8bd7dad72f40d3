import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { type DocumentNode, print, specifiedRules, validate } from 'graphql'
import { buildSembrioSchema } from './buildSembrioSchema'

const flavour = join(__dirname, '../../src/apps/sbo')
const written = /\bgql`/g

const files = readdirSync(flavour, { recursive: true, encoding: 'utf8' })
  .filter(name => /\.tsx?$/.test(name) && !/\.test\.tsx?$/.test(name))
  .map(name => ({ name, count: readFileSync(join(flavour, name), 'utf8').match(written)?.length ?? 0 }))
  .filter(({ count }) => count > 0)

const isDocument = (value: unknown): value is DocumentNode => (value as DocumentNode | undefined)?.kind === 'Document'

/** The documents that a module exports, also those inside its records. */
function documentsIn(value: unknown, depth = 3): DocumentNode[] {
  if (isDocument(value)) return [value]
  const hasMembers = depth > 0 && typeof value === 'object' && value !== null
  return hasMembers ? Object.values(value).flatMap(member => documentsIn(member, depth - 1)) : []
}

// Parts of documents are used elsewhere.
const rules = specifiedRules.filter(({ name }) => name !== 'NoUnusedFragmentsRule')

test.each(files)('$name asks for what the service has', ({ name, count }) => {
  const documents = documentsIn(require(join(flavour, name)))
  // One that is not exported would go unchecked.
  expect(documents).toHaveLength(count)
  for (const document of documents) {
    const faults = validate(buildSembrioSchema(), document, rules).map(({ message }) => message)
    expect({ document: print(document), faults }).toEqual({ document: print(document), faults: [] })
  }
})
