import * as files from '@platform/shareFile'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { signedInStore } from '@sandbox/testing/signedInStore'
import type { AppStore } from '../../../stores/AppStore'

const sandbox = freshSandbox()
const stored = jest.spyOn(files, 'storeFile').mockImplementation(async ({ name, type }) => ({ uri: '', name, type }))
const shared = jest.spyOn(files, 'shareFile').mockResolvedValue()

let store: AppStore
beforeEach(async () => {
  store = await signedInStore()
  stored.mockClear()
  shared.mockClear()
})
const path = '/lead-management/v2/lead-management'
const tokenSent = () =>
  sandbox()
    .messages.at(-1)
    ?.text.match(/downloadToken=(\S+)/)?.[1]

test.each([
  ['csv', 'Name'],
  ['xlsx', 'PK']
])('a link to a %s file is sent, and brings the file once', async (format, beginning) => {
  const { downloadLeadsService: service } = store
  service.setFileFormat(format)
  service.setDateRange('60')
  await service.prepareFile()
  expect(service.downloadAlertState).toEqual({ isVisible: true, type: 'success' })
  service.downloadToken = tokenSent()
  await service.fetchFile()
  await service.fetchFile()
  expect(shared.mock.calls).toEqual([[expect.objectContaining({ name: `leads.${format}` })]])
  const content = stored.mock.calls[0]![0].content as string
  expect(Buffer.from(content, 'base64').toString().slice(0, 10)).toContain(beginning)
})

test('tells a file that cannot be made from one that cannot be fetched', async () => {
  const { downloadLeadsService: service } = store
  sandbox().faults.plan({ path: `${path}/downloads`, kind: '503', times: 1 })
  await service.prepareFile()
  expect(service.downloadAlertState.errorType).toBe('GENERIC')
  service.downloadToken = 'of-somebody-else'
  await service.fetchFile()
  expect(service.downloadAlertState.errorType).toBe('DOWNLOAD_FAILED')
  store.clearStore()
  expect(service.downloadAlertState.isVisible).toBe(false)
})
