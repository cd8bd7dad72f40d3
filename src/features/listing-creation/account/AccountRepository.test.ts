import { AuthTokenRecord } from '@core/network/AuthTokenRecord'
import type { Result } from '@core/results/Result'
import { BuildProfile } from '@platform/BuildProfile'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { signedInContainer } from '@sandbox/testing/signedInContainer'
import { UsersApi } from '@service/wrapper-listings/UsersApi'
import { WrapperListingsModule } from '@service/wrapper-listings/WrapperListingsModule'
import { firstValueFrom } from 'rxjs'
import { LoadCurrentUserUseCase } from './LoadCurrentUserUseCase'

const sandbox = freshSandbox()
afterEach(() => jest.restoreAllMocks())

const seen = (results: Result<{ umstid: string } | undefined>[]) =>
  results.map(result => (result.status === 'success' ? result.data?.umstid : result))

async function until(test: () => boolean) {
  while (!test()) await new Promise(resolve => setTimeout(resolve, 5))
}

const setUp = () => signedInContainer(sandbox(), 'agent.sg@example.com', WrapperListingsModule)

test('the current user follows the sign-in, and two who ask at once cause one request', async () => {
  const first = sandbox().signIn('agent.sg@example.com')
  const second = sandbox().signIn('corporate.sg@example.com')
  const container = setUp()
  const record = container.get(AuthTokenRecord)
  const results: Result<{ umstid: string } | undefined>[] = []
  const others: typeof results = []
  container
    .get(LoadCurrentUserUseCase)
    .invoke()
    .subscribe(result => results.push(result))
  container
    .get(LoadCurrentUserUseCase)
    .invoke()
    .subscribe(result => others.push(result))

  await until(() => results.length > 0 && others.length > 0)
  record.set({ accessToken: second.accessToken, refreshToken: second.refreshToken })
  await until(() => results.length > 1)
  record.delete()
  await until(() => results.length > 2)

  expect(seen(results)).toEqual([first.agent.umstId, second.agent.umstId, undefined])
  const profiles = sandbox().requests.filter(
    ({ path, method }) => method === 'GET' && path.endsWith('/v1/users/profile')
  )
  expect(profiles).toHaveLength(2)
})

test('an agent without a package is a user, too', async () => {
  const container = setUp()
  const { packageInfo: _, ...profile } = await container.get(UsersApi).getProfile()
  jest.spyOn(UsersApi.prototype, 'getProfile').mockResolvedValue(profile)
  const user = await firstValueFrom(container.get(LoadCurrentUserUseCase).invoke())
  expect(user).toMatchObject({ status: 'success', data: { id: String(profile.id), packageInfoCode: '' } })
})

test('in Sembrio, whose tokens name nobody, each agent who signs in is asked for', async () => {
  jest.replaceProperty(BuildProfile, 'current', 'sembrio')
  const container = signedInContainer(sandbox(), 'agent.sembrio@example.com', WrapperListingsModule)
  const profile = await container.get(UsersApi).getProfile()
  const record = container.get(AuthTokenRecord)
  record.delete()
  let asked = 0
  jest.spyOn(UsersApi.prototype, 'getProfile').mockImplementation(async () => ({ ...profile, id: ++asked }))
  const ids: (string | undefined)[] = []
  container
    .get(LoadCurrentUserUseCase)
    .invoke()
    .subscribe(result => ids.push(result.status === 'success' ? result.data?.id : result.status))
  await until(() => ids.length === 1)
  for (const count of [2, 4]) {
    record.set({ accessToken: `.${btoa('{}')}.`, refreshToken: 'refresh' })
    await until(() => ids.length === count)
    record.delete()
    await until(() => ids.length === count + 1)
  }
  expect(ids).toEqual([undefined, '1', undefined, '2', undefined])
})
