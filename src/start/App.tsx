import { BuildProfile } from '@platform/BuildProfile'
import { createProvider } from '@vimble/packages/core'
import { SembrioTheme } from '@vimble/theme/SembrioTheme'
import { Modules } from './Modules'
import { modularApp } from './modularApp'

const ModularApp = modularApp(Modules)

const ThemeProvider = BuildProfile.select({
  sembrio: () => createProvider({ theme: { light: SembrioTheme } }),
  default: () => createProvider()
})()

export function App() {
  return (
    <ThemeProvider>
      <ModularApp />
    </ThemeProvider>
  )
}
