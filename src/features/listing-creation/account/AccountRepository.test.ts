import { AuthTokenRecord } from '@core/network/AuthTokenRecord'
import type { Result } from '@core/results/Result'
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

test('the current user follows the sign-in, and simultaneous readers share a request', async () => {
  const first = sandbox().signIn('agent.sg@example.com')
  const second = sandbox().signIn('corporate.sg@example.com')
  const container = setUp()
  const record = container.get(AuthTokenRecord)
  const results: Result<{ umstid: string } | undefined>[] = []
  const others: typeof results = []
  const subscriptions = [results, others].map(list =>
    container
      .get(LoadCurrentUserUseCase)
      .invoke()
      .subscribe(result => list.push(result))
  )

  await until(() => results.length > 0 && others.length > 0)
  record.set({ accessToken: second.accessToken, refreshToken: second.refreshToken })
  await until(() => results.length > 1)
  record.delete()
  await until(() => results.length > 2)
  for (const subscription of subscriptions) subscription.unsubscribe()

  expect(seen(results)).toEqual([first.agent.umstId, second.agent.umstId, undefined])
  const profiles = sandbox().requests.filter(
    ({ path, method }) => method === 'GET' && path.endsWith('/v1/users/profile')
  )
  expect(profiles).toHaveLength(2)
})

test('an agent without a package is loaded, too', async () => {
  const container = setUp()
  const { packageInfo: _, ...profile } = await container.get(UsersApi).getProfile()
  jest.spyOn(UsersApi.prototype, 'getProfile').mockResolvedValue(profile)
  const user = await firstValueFrom(container.get(LoadCurrentUserUseCase).invoke())
  expect(user).toMatchObject({ status: 'success', data: { id: String(profile.id), packageInfoCode: '' } })
})

test('a profile without permissions restricts nothing', async () => {
  const container = setUp()
  const { permissions: _, account: __, ...profile } = await container.get(UsersApi).getProfile()
  jest.spyOn(UsersApi.prototype, 'getProfile').mockResolvedValue(profile)
  const user = await firstValueFrom(container.get(LoadCurrentUserUseCase).invoke())
  expect(user).toMatchObject({ data: { listingPermissionCategoryType: 'R,C', canEditListing: true } })
})

test('in Sembrio, whose tokens have no ID, each agent named by the flavour is loaded', async () => {
  const container = signedInContainer(sandbox(), 'agent.sembrio@example.com', WrapperListingsModule)
  const profile = await container.get(UsersApi).getProfile()
  const record = container.get(AuthTokenRecord)
  record.delete()
  const answers: ((id: number) => void)[] = []
  jest
    .spyOn(UsersApi.prototype, 'getProfile')
    .mockImplementation(() => new Promise(resolve => answers.push(id => resolve({ ...profile, id }))))
  const ids: (string | undefined)[] = []
  container
    .get(LoadCurrentUserUseCase)
    .invoke()
    .subscribe(result => ids.push(result.status === 'success' ? result.data?.id : result.status))
  const signIn = { accessToken: `.${btoa('{}')}.`, refreshToken: 'refresh' }

  // The agent doesn't count as signed in until the flavour has named them.
  record.set(signIn)
  await until(() => ids.length === 1)
  expect([ids, answers]).toEqual([[undefined], []])

  record.set({ ...signIn, agentId: '1' })
  await until(() => answers.length === 1)
  record.delete()
  record.set({ ...signIn, agentId: '2' })
  await until(() => answers.length === 2)
  answers[0]!(1)
  answers[1]!(2)
  await until(() => ids.at(-1) === '2')
  expect(ids).not.toContain('1')
})
