import { type ConfigRecord, setConfigSource } from './configuration'
import { createUrl } from './createUrl'
import { bffUrl } from './serviceUrls'

const configure = (record: Partial<ConfigRecord>) =>
  setConfigSource({
    getConfigs: () => ({ ENV_SELECT: 'Production', SANDBOX_ENV: 'Blue', ...record })
  })

test('uses the local sandbox if no address is set', () => {
  expect(bffUrl('en')).toBe('http://localhost:4010/bff')
})

test.each([
  ['Production', 'BFF_API', 'https://bff.example/v1/home/<env>'],
  ['Staging', 'BFF_API', 'https://staging.bff.example/v1/home/<env>'],
  ['Integration', 'BFF_API', 'https://integration.bff.example/v1/home/<env>'],
  ['Sandbox', 'BFF_API', 'http://blue.bff.example/v1/home/<env>'],
  ['Sandbox', 'GMAPS_API', 'https://integration.bff.example/v1/home/<env>']
] as const)('%s completes the template of %s', (ENV_SELECT, key, address) => {
  configure({ ENV_SELECT, [key]: 'https://<ENV>bff.example/V1/Home/<ENV>' })
  expect(createUrl(key)()).toBe(address)
})

test.each([
  ['en', 'https://web.example/en/help'],
  ['th', 'https://web.example/help'],
  [undefined, 'https://web.example/help']
])('with the locale %s, the page is at %s', (locale, address) => {
  configure({ HELP_CENTRE: 'https://web.example/<locale>Help' })
  expect(createUrl('HELP_CENTRE')(locale)).toBe(address)
})

test('a key without a value has no address, not even in the sandbox', () => {
  configure({ ENV_SELECT: 'Sandbox' })
  expect(createUrl('BFF_API')()).toBeUndefined()
})
