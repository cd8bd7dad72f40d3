import { crashReports } from '@platform/crashReports'
import { GestureRoot } from '@platform/GestureRoot'
import { KeyboardProvider } from '@platform/KeyboardProvider'
import { launchScreen } from '@platform/launchScreen'
import { type ComponentType, lazy, Suspense, useState } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { StartFailure } from './StartFailure'
import { type ModuleList, startUp } from './startUp'

interface Retry {
  retry: () => void
}

/** The app behind its start-up, which runs once, when the component is first drawn. */
export function modularApp(modules: ModuleList): ComponentType {
  const load = () =>
    lazy(async (): Promise<{ default: ComponentType<Retry> }> => {
      try {
        const Flavour = await startUp(modules)
        return { default: () => <Flavour /> }
      } catch (error) {
        crashReports.report(error)
        launchScreen.hide()
        return { default: ({ retry }) => <StartFailure exception={error} retry={retry} /> }
      }
    })
  let Started = load()

  // biome-ignore lint/correctness/noComponentHookFactories: called once, when the module loads
  return function ModularApp() {
    const [, redraw] = useState(0)
    const retry = () => {
      Started = load()
      redraw(count => count + 1)
    }
    return (
      <GestureRoot>
        <SafeAreaProvider>
          <KeyboardProvider>
            <Suspense fallback={null}>
              <Started retry={retry} />
            </Suspense>
          </KeyboardProvider>
        </SafeAreaProvider>
      </GestureRoot>
    )
  }
}
