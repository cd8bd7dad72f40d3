import { watchChoiceKeys } from '@platform/accessibility/keysOfChoices'
import { pressLinksByEnter } from '@platform/accessibility/pressLinksByEnter'
import { BuildProfile } from '@platform/build/BuildProfile'
import { createProvider } from '@vimble/packages/core'
import { SembrioTheme } from '@vimble/theme/SembrioTheme'
import type { ComponentType } from 'react'
import { Modules } from './Modules'
import { modularApp } from './modularApp'

const ThemeProvider = BuildProfile.select({
  sembrio: () => createProvider({ theme: { light: SembrioTheme } }),
  default: () => createProvider()
})()

/** Creates the app with its providers. `loadScreens` is called once the start-up is done. */
export function createApp(loadScreens: () => Promise<ComponentType>): ComponentType {
  pressLinksByEnter()
  watchChoiceKeys()
  const ModularApp = modularApp(Modules, loadScreens)
  return () => (
    <ThemeProvider>
      <ModularApp />
    </ThemeProvider>
  )
}
