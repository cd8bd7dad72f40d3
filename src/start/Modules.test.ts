import { DebugApiEnvironmentRecord } from '@core/environment/DebugApiEnvironmentRecord'
import { AuthEndpoint } from '@core/network/AuthEndpoint'
import { ensureInstallationId } from '@platform/installation'
import { prepareProtectedStores } from '@platform/protectedStore'
import { settings } from '@platform/settings'
import { Sf2Endpoint } from '@service/sf2/Sf2Module'
import { Modules } from './Modules'

test('in an internal build every service follows the environment that a tester chooses', async () => {
  await Promise.all([ensureInstallationId(), prepareProtectedStores()])
  jest.replaceProperty(settings, 'addresses', { sf2: { staging: { all: 'https://staging.example' } } })
  const container = Modules.install()
  container.get(DebugApiEnvironmentRecord).follow('Staging')
  expect([container.get(Sf2Endpoint).domain(), container.get(AuthEndpoint).environment()]).toEqual([
    'https://staging.example',
    'staging'
  ])
})
