import { NonPersistentDatabase } from '@core/database/NonPersistentDatabase'
import { FeatureFlagProvider } from '@core/feature-flags/FeatureFlagProvider'
import { fetchFeatureFlags } from '@core/feature-flags/featureFlagClient'
import { ensureInstallationId } from '@platform/app/installation'
import { prepareProtectedStores } from '@platform/storage/protectedStore'
import type { FeatureFlagClient } from '@platform/vendors/featureFlags'
import type { Container } from 'inversify'
import { Activity, type ComponentType, useEffect, useState } from 'react'
import { AppInitializer } from './initializers/AppInitializer'

export interface ModuleList {
  install(): Container
}

/** Sets up the dependency-injection container before any screen renders. */
async function prepareContainer(modules: ModuleList) {
  // Modules need the installation's ID and the stores while they load, and can't wait for them.
  await Promise.all([ensureInstallationId(), prepareProtectedStores()])
  const container = modules.install()

  await container.get(NonPersistentDatabase).reset()

  await Promise.all(container.getAll(AppInitializer).map(initializer => initializer.initialize()))
}

let prepared: Promise<void> | undefined

/** Resolves to the screens, ready to render. A retry continues at the step that failed. */
export async function startUp(modules: ModuleList, loadScreens: () => Promise<ComponentType>): Promise<ComponentType> {
  prepared ??= prepareContainer(modules).catch(error => {
    prepared = undefined
    throw error
  })
  const Screens = await prepared.then(loadScreens)
  return () => <WithFlags Screens={Screens} />
}

/** Renders the screens while the feature flags load, but hides them and runs no effects until the flags are there. */
function WithFlags({ Screens }: { Screens: ComponentType }) {
  const [flags, setFlags] = useState<FeatureFlagClient>()
  useEffect(() => void fetchFeatureFlags().then(setFlags), [])
  return (
    <Activity mode={flags ? 'visible' : 'hidden'}>
      <FeatureFlagProvider client={flags}>
        <Screens />
      </FeatureFlagProvider>
    </Activity>
  )
}
