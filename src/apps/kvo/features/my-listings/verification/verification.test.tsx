import '../../../shell/signedIn'
import { expectConsoleMessage } from '@sandbox/testing/complaints'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { inKelvaro } from '@sandbox/testing/inKelvaro'
import { signedInStore } from '@sandbox/testing/signedInStore'
import { act, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import { View } from 'react-native'
import type { AppStore } from '../../../stores/AppStore'
import { verification } from '../texts/en/verification'
import { calculateMD5Checksum } from './calculateMD5Checksum'
import { getDaysUntilVLExpiry } from './expiry'
import { convertDocumentToFileInfo, convertImageToFileInfo, type FileInfo } from './fileInfo'
import { useFilePicker } from './useFilePicker'
import { useFileUpload } from './useFileUpload'
import { useVLInfo } from './useVLInfo'
import { statusOf } from './useVLStatus'
import { VLBadge } from './VLBadge'

jest.mock('@platform/files/localFiles', () => ({
  readFile: async ({ uri }: FileInfo) => new TextEncoder().encode(uri)
}))
jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }))

const sandbox = freshSandbox()
let store: AppStore
beforeEach(async () => {
  store = await signedInStore()
})
const wrapper = inKelvaro(() => store, { texts: verification })

const hour = 3_600_000
// The extra minute is for slow machines.
const inHours = (hours: number) => new Date(Date.now() + hours * hour + 60_000).toISOString()

test('the time until a verification ends is counted in whole days', () => {
  expect([36, 12, -12, -36].map(hours => getDaysUntilVLExpiry(inHours(hours)))).toEqual([1, 0, 0, -1])
})

test.each<[string, object, string | undefined]>([
  ['14 days are soon', { verificationStatus: 'verified', verificationExpiryDate: inHours(14 * 24) }, 'ExpiringSoon'],
  ['15 days aren’t', { verificationStatus: 'verified', verificationExpiryDate: inHours(15 * 24) }, 'Verified'],
  ['approved', { verificationStatus: 'approved' }, 'Verified'],
  ['renewal before the end', { verificationStatus: 'renew', isVerified: true }, 'Renew'],
  ['renewal after the end', { verificationStatus: 'renew', isVerified: false }, 'InReview'],
  ['an unknown status', { verificationStatus: 'blessed' }, undefined],
  ['no status', {}, undefined]
])('%s', (_, listing, status) => {
  expect(statusOf(listing)).toBe(status)
})

test('listings have a badge for every status, unless they can’t be verified', async () => {
  await store.listings.fetchListing({ fetchNew: true })
  const { data } = store.listings
  const states = [
    { verificationStatus: 'verified', verificationExpiryDate: inHours(25) },
    { verificationStatus: 'verified', verificationExpiryDate: inHours(-50) },
    { verificationStatus: 'ineligible' },
    { verificationStatus: 'rejected' }
  ]
  store.listings.data = states.map((state, index) => ({ ...data[index]!, ...state }))
  render(
    <View>
      {store.listings.data.map(({ id }) => (
        <VLBadge key={id} listingId={id} />
      ))}
    </View>,
    { wrapper }
  )
  const texts = screen.getAllByTestId('test-vl-badge-button-text').map(({ props }) => props.children)
  expect(texts).toEqual(['Verified, 1 day left', 'Verified, 0 days left', 'Verification declined'])
})

test('documents are validated, and uploaded with their checksum', async () => {
  const { id } = sandbox()
    .world.listingsOf(sandbox().world.agentNamed('agent.sg@example.com').id)
    .find(({ status }) => status === 'ACT')!
  const { validateFile, uploadFile } = renderHook(() => useFileUpload(10_485_760, ['application/pdf']), { wrapper })
    .result.current
  const file = convertDocumentToFileInfo({ uri: 'deed', name: 'deed.pdf', lastModified: 0 })
  expect(file).toMatchObject({ type: 'application/pdf', size: 0 })
  expect(validateFile(file)).toEqual({ status: 'Valid' })
  expect(validateFile({ ...file, size: 10_485_761, type: 'image/gif' }).message).toBe('The file is larger than 10MB')
  const fileWithoutName = convertImageToFileInfo({ uri: 'photo', width: 1, height: 1 })
  expect(fileWithoutName).toMatchObject({ name: '', type: '', size: 0 })
  expect(validateFile(fileWithoutName)).toMatchObject({ status: 'Invalid', message: 'This type of file can’t be used' })

  expect(await uploadFile(file, { entityType: 'listing', entityId: id })).toEqual({ documentId: expect.any(String) })
})

test('a checksum is for the content, wherever that is', async () => {
  const emptyChecksum = '1B2M2Y8AsgTpgAmY7PhCfg=='
  expect(await calculateMD5Checksum({ uri: '' })).toBe(emptyChecksum)
  expect(await calculateMD5Checksum({ uri: 'x', base64: btoa('abc') })).toBe('kAFQmDzST7DWlj99KOF/cg==')
  await expect(calculateMD5Checksum()).rejects.toThrow('MD5 calculation failed: File info is required')
})

test('a picker returns the selected files, and nothing after a failure', async () => {
  expectConsoleMessage('useFilePicker')
  const { getDocumentAsync } = require('expo-document-picker')
  const onPick = jest.fn()
  const { result } = renderHook(() => useFilePicker(onPick), { wrapper })
  getDocumentAsync.mockRejectedValueOnce(new Error('The phone says no')).mockResolvedValueOnce({ assets: null })
  await act(() => result.current.handleDocumentPick())
  await act(() => result.current.handleDocumentPick())
  expect([onPick.mock.calls.length, result.current.isPickerOpen]).toEqual([0, false])
  getDocumentAsync.mockResolvedValueOnce({ assets: [{ uri: 'a', name: 'a.pdf', size: 3 }] })
  await act(() => result.current.handleDocumentPick())
  expect(onPick).toHaveBeenCalledWith([{ uri: 'a', name: 'a.pdf', type: 'application/pdf', size: 3 }])
})

test('the application is loaded for the right listing', async () => {
  const listings = sandbox().world.listingsOf(sandbox().world.agentNamed('agent.sg@example.com').id)
  const pending = listings.find(({ verification: known }) => known?.status === 'pending')!
  const { result } = renderHook(() => useVLInfo({ listingId: pending.id }), { wrapper })
  expect(result.current).toMatchObject({ isLoading: true, application: undefined })
  await waitFor(() => expect(result.current.application?.status).toBe('pending'))
})

test('a late response doesn’t replace the one for the current listing', async () => {
  const resolvers: ((application: undefined) => void)[] = []
  jest
    .spyOn(store.moderation, 'getApplicationStatus')
    .mockImplementation(() => new Promise(resolve => void resolvers.push(resolve)))
  const { result, rerender } = renderHook(useVLInfo, { wrapper, initialProps: { listingId: 1 } })
  rerender({ listingId: 2 })
  await act(async () => resolvers[1]!(undefined))
  expect(result.current.isLoading).toBe(false)
  await act(async () => resolvers[0]!(undefined))
  expect(result.current.isLoading).toBe(false)
})
