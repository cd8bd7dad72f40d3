import { clearFiles } from './clearFiles'
import { crashReports } from './crashReports'

const mockFiles = new Set(['kept.json', 'open.pdf', 'invoice.pdf', 'report.pdf.tmp'])

jest.mock('expo-file-system', () => ({
  Paths: { cache: 'cache', document: 'document' },
  Directory: class {
    exists = false
    list = () =>
      [...mockFiles].map(uri => ({
        uri,
        delete() {
          if (uri === 'open.pdf') throw new Error('In use')
          mockFiles.delete(uri)
        }
      }))
  }
}))

test('a document that cannot be removed is reported, and the others go', () => {
  const report = jest.spyOn(crashReports, 'report').mockImplementation()
  clearFiles()
  expect([...mockFiles]).toEqual(['kept.json', 'open.pdf'])
  expect(report.mock.calls).toEqual([[new Error('In use')]])
})
