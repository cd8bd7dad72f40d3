import { createSandbox, type Sandbox, type SandboxOptions } from '../createSandbox'

/**
 * Gives every test of the file a sandbox of its own, and sends there whatever the tested code fetches:
 *
 *   const sandbox = freshSandbox()
 *   test('...', async () => { ...; expect(sandbox().requests).toHaveLength(1) })
 */
export function freshSandbox(options?: SandboxOptions): () => Sandbox {
  const original = globalThis.fetch
  let sandbox: Sandbox

  beforeEach(async () => {
    // A new back end owes no answers. `signInTo` loads the stores anew.
    const stores = require('@platform/protectedStore') as typeof import('@platform/protectedStore')
    await stores.prepareProtectedStores()
    stores.openProtectedStore('unanswered').remove('sent')
    sandbox = createSandbox(options)
    globalThis.fetch = (input, init) => sandbox.fetch(new Request(input, init))
  })
  afterAll(() => {
    globalThis.fetch = original
  })
  return () => sandbox
}
