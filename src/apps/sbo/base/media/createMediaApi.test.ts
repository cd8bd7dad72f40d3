import { crashReports } from '@platform/crashReports'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { createAppContext } from '../app-context/createAppContext'
import { beginSignIn } from '../sign-in/storedSignIn'

const sandbox = freshSandbox()
const { mediaApi } = createAppContext('production')

beforeEach(async () => {
  const { accessToken, refreshToken, idToken } = sandbox().signIn('agent.sembrio@example.com')
  await beginSignIn({ auth_at: accessToken, auth_rt: refreshToken, auth_idt: idToken! })
})

test('a picture is uploaded, turned and delivered', async () => {
  const uploaded = await mediaApi.uploadImage({ path: 'file:///photos/kitchen.jpg', total: 20 })
  expect(uploaded).toMatchObject({ Location: expect.stringContaining('kitchen.jpg'), width: expect.any(Number) })
  const turned = await mediaApi.updateImage(uploaded!.key, 90)
  expect(turned?.key).not.toBe(uploaded!.key)
  const address = mediaApi.addMediaImageUrl({ path: uploaded!.key }, 300)
  expect(address).toContain('/my-sembrio/V300/')
  const response = await sandbox().fetch(new Request(address))
  expect(response.headers.get('location')).toBe(uploaded!.Location)
})

test('a refused upload gives nothing, and is reported with its status', async () => {
  const report = jest.spyOn(crashReports, 'report').mockReturnValue('')
  sandbox().faults.plan({ path: '/sembrio/pro/tollick/image', kind: '503' })
  expect(await mediaApi.uploadImage({ path: 'file:///photos/kitchen.jpg' })).toBeNull()
  expect(report).toHaveBeenCalledWith(expect.any(Error), { status: 503 }, {})
})
