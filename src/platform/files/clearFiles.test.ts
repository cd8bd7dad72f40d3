import { crashReports } from '../vendors/crashReports'
import { clearFiles } from './clearFiles'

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

test('reports a document that cannot be deleted, and deletes the others', () => {
  const report = jest.spyOn(crashReports, 'report').mockImplementation()
  clearFiles()
  expect([...mockFiles]).toEqual(['kept.json', 'open.pdf'])
  expect(report.mock.calls).toEqual([[new Error('In use')]])
})
