import { settings } from '@platform/build/settings'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { signedInContainer } from '@sandbox/testing/signedInContainer'
import { PostalCodeValidationApi } from './PostalCodeValidationApi'
import { PostalCodeValidationApiModule } from './PostalCodeValidationApiModule'

const sandbox = freshSandbox()

afterEach(() => jest.restoreAllMocks())

test.each([true, false])('only our own service gets the agent’s token (%s)', async isOwnHost => {
  jest.replaceProperty(settings, 'geocoding', { ...settings.geocoding, isOwnHost })
  const api = signedInContainer(sandbox(), 'agent.sg@example.com', PostalCodeValidationApiModule).get(
    PostalCodeValidationApi
  )
  const { postalCode, latitude, longitude } = sandbox().world.projects.get(1001)!
  expect(await api.validate(postalCode)).toMatchObject({
    results: [{ geometry: { location: { lat: latitude, lng: longitude } } }]
  })
  expect(await api.validate('000000')).toEqual({ status: 'ZERO_RESULTS', results: [] })
  expect(sandbox().requests.every(({ headers }) => 'authorization' in headers)).toBe(isOwnHost)
})

test('a refusal by a third-party service does not sign the agent out', async () => {
  const api = signedInContainer(sandbox(), 'agent.sg@example.com', PostalCodeValidationApiModule).get(
    PostalCodeValidationApi
  )
  sandbox().faults.plan({ path: '/geocoding', kind: '401' })
  await expect(api.validate('238858')).rejects.toThrow('status 401')
  expect(sandbox().requests.map(({ path }) => path)).toEqual(['/geocoding/geocode'])
})
