import { AuthTokenRecord } from '@core/network/AuthTokenRecord'
import { UsersApi } from '@service/wrapper-listings/UsersApi'
import { WrapperListingsModule } from '@service/wrapper-listings/WrapperListingsModule'
import { freshSandbox } from './testing/freshSandbox'
import { signedInContainer } from './testing/signedInContainer'

const sandbox = freshSandbox({ tokenLife: 60 })

test('the app’s own client is answered, and renews its sign-in when that has expired', async () => {
  const container = signedInContainer(sandbox(), 'agent.sg@example.com', WrapperListingsModule)
  const users = container.get(UsersApi)
  const before = container.get(AuthTokenRecord).get()

  expect(await users.getProfile()).toMatchObject({ account: { type: 'NORMAL' } })
  sandbox().clock.forward(61)
  expect(await users.getProfile()).toMatchObject({ account: { type: 'NORMAL' } })

  expect(sandbox().requests.map(({ path, status }) => `${path} ${status}`)).toEqual([
    '/wrapper-listings/v1/users/profile 200',
    '/wrapper-listings/v1/users/profile 401',
    '/authentication/v1/jwt/refresh-token 200',
    '/wrapper-listings/v1/users/profile 200'
  ])
  expect(container.get(AuthTokenRecord).get()?.accessToken).not.toBe(before?.accessToken)
})
