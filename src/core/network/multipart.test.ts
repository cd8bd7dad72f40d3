import { multipart } from './multipart'

jest.mock('expo-file-system', () => ({
  File: jest.fn(uri => ({ arrayBuffer: async () => Buffer.from(`bytes of ${uri}`) }))
}))

const photo = { uri: 'blob:app/1', name: 'living room.jpg', type: 'image/jpeg' }

afterEach(() => jest.restoreAllMocks())

test('a form holds its texts and the files themselves, and leaves out what is absent', async () => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async uri => new Response(`content of ${uri}`))
  const form = await multipart({ ownerId: 7, caption: '', locale: undefined, mediaFile: photo })
  expect([...form.keys()]).toEqual(['ownerId', 'caption', 'mediaFile'])
  expect(form.get('ownerId')).toBe('7')
  const file = form.get('mediaFile') as File
  expect([file.name, file.type, await file.text()]).toEqual([photo.name, photo.type, 'content of blob:app/1'])
})

test('a phone reads the file when the form is sent', async () => {
  const { filePart } = jest.requireActual('@platform/filePart.native')
  const part = await filePart(photo)
  expect([part.name, part.type]).toEqual([photo.name, photo.type])
  expect(new TextDecoder().decode(await part.bytes())).toBe('bytes of blob:app/1')
})
