import { createHash } from 'node:crypto'
import { expectConsoleMessage } from '@sandbox/testing/complaints'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { signedInStore } from '@sandbox/testing/signedInStore'

jest.mock('@platform/files/localFiles', () => ({
  readFile: async ({ uri }: { uri: string }) => new TextEncoder().encode(uri)
}))
const sandbox = freshSandbox()

test('an agent applies for a listing’s verification, and uploads the announced documents', async () => {
  const { moderation, platformMedia, appState } = await signedInStore()
  const agent = sandbox().world.agentNamed('agent.sg@example.com')
  const listing = sandbox()
    .world.listingsOf(agent.id)
    .find(({ status, verification }) => status === 'ACT' && !verification)!
  expect((await moderation.getApplicationStatus(listing.id))?.status).toBe('eligible')
  expectConsoleMessage('"status":422')
  expect(await moderation.createApplication({ listingId: listing.id })).toBeUndefined()

  const file = { uri: 'deed', name: 'deed.pdf', type: 'application/pdf' }
  const target = { entityType: 'listing', entityId: listing.id }
  const send = async (text: string) => {
    const checksum = createHash('md5').update(text).digest('base64')
    return platformMedia.uploadFileWithPresignedUrl(
      await platformMedia.uploadPresignedUrl(file, target, checksum),
      file
    )
  }
  expect(await send('deed')).toEqual({ documentId: expect.stringMatching(/^document-/) })
  await expect(send('another')).rejects.toThrow('refused with 400')
  expect((await moderation.createApplication({ listingId: listing.id }))?.status).toBe('pending')
  expect([(await moderation.getApplicationStatus(listing.id))?.status, appState.isLoading]).toEqual(['pending', false])
})
