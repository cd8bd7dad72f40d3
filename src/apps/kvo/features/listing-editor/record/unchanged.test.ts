import type { BuildProfile } from '@platform/BuildProfile'
import { freshSandbox } from '@sandbox/testing/freshSandbox'

const sandbox = freshSandbox()
// Each market loads the app anew.
jest.setTimeout(60_000)

test.each(['sg', 'my', 'th'] as const)('%s: a listing that is opened and saved is what it was', async market => {
  const { fetch } = globalThis
  jest.resetModules()
  require('@platform/BuildProfile').BuildProfile.current = market as BuildProfile
  require('../editorStore')
  const { signedInStore } = require('@sandbox/testing/signedInStore') as typeof import('@sandbox/testing/signedInStore')
  globalThis.fetch = fetch
  const store = await signedInStore(`agent.${market}@example.com`)
  await store.referenceDataUpdater.updateReferenceDataIfNeeded()
  const { editListing: editor } = store
  const own = sandbox()
    .world.listingsOf(Number(store.auth.data!.user.agentId))
    .filter(({ version }) => version === 1)
  for (const listing of own) {
    editor.open()
    await editor.fetchListingInfo(listing)
    const former = structuredClone(listing)
    const { dates, propertyUnit, ...before } = editor.originalListing
    expect(await editor.validateAll()).toBe(true)
    expect(editor.listing).toMatchObject(before)
    const outcome = await new Promise(resolve =>
      editor.saveListing(
        () => resolve('saved'),
        resolve,
        () => resolve('invalid')
      )
    )
    expect([listing.id, outcome]).toEqual([listing.id, 'saved'])
    // What is available now, is so from today on.
    const { dates: today, ...details } = listing.details ?? {}
    const { dates: formerly, ...formerDetails } = former.details ?? {}
    expect({ ...listing, details }).toEqual({ ...former, details: formerDetails })
  }
})
