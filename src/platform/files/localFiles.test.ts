import { Platform } from 'react-native'
import { checkPicture } from './localFiles'

const mockFiles: Record<string, number[]> = {}
const mockOpen = (uri: string) => ({
  size: mockFiles[uri]!.length,
  offset: 0,
  readBytes(length: number) {
    return Uint8Array.from(mockFiles[uri]!.slice(this.offset, this.offset + length))
  },
  close() {}
})
jest.mock('expo-file-system', () => ({
  File: jest.fn((uri: string) => ({ exists: true, delete: () => delete mockFiles[uri], open: () => mockOpen(uri) }))
}))

test('rejects and deletes a picture that a full Android phone has truncated', async () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  Object.assign(mockFiles, {
    jpeg: [0xff, 0xd8, 1, 2, 3, 0xff, 0xd9],
    png: [0x89, 0x50, 0, 0x49, 0x45, 0x4e, 0x44, 0xae, 0x42, 0x60, 0x82],
    half: [0xff, 0xd8, 1, 2, 3, 4],
    none: []
  })
  const checks = await Promise.allSettled(Object.keys(mockFiles).map(uri => checkPicture({ uri })))
  expect(checks.map(({ status }) => status)).toEqual(['fulfilled', 'fulfilled', 'rejected', 'rejected'])
  expect(Object.keys(mockFiles)).toEqual(['jpeg', 'png'])
})
