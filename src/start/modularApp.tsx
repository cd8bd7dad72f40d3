import { ResultLoadingIndicator } from '@core/result-screens/ResultLoadingIndicator'
import { launchScreen } from '@platform/app/launchScreen'
import { GestureRoot } from '@platform/input/GestureRoot'
import { KeyboardProvider } from '@platform/input/KeyboardProvider'
import { crashReports } from '@platform/vendors/crashReports'
import { missingScriptContext } from '@vimble/foundation/lazyComponent'
import { CloseGuardCover } from '@vimble/front/CloseGuardCover'
import { type ComponentType, Suspense, useEffect, useReducer } from 'react'
import { StatusBar } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { MissingScript } from './MissingScript'
import { StartFailure } from './StartFailure'
import { type ModuleList, startUp } from './startUp'

type Start = { Screens: ComponentType } | { error: unknown } | { isRetrying: true }

async function attempt(modules: ModuleList, loadScreens: () => Promise<ComponentType>): Promise<Start> {
  try {
    return { Screens: await startUp(modules, loadScreens) }
  } catch (error) {
    crashReports.report(error)
    launchScreen.hide()
    return { error }
  }
}

/** Creates the app. Its start-up runs once, and begins before the first render. */
export function modularApp(modules: ModuleList, loadScreens: () => Promise<ComponentType>): ComponentType {
  launchScreen.keep()
  let running: Promise<Start> | undefined = attempt(modules, loadScreens)
  let start: Start | undefined

  // biome-ignore lint/correctness/noComponentHookFactories: called once, when the module loads
  return function ModularApp() {
    const [, redraw] = useReducer((count: number) => count + 1, 0)

    // Don't use a lazy component: React would show its fallback for at least a third of a second.
    const begin = () => {
      running ??= attempt(modules, loadScreens)
      running.then(result => {
        start = result
        redraw()
      })
    }
    const retry = () => {
      running = undefined
      start = { isRetrying: true }
      redraw()
      begin()
    }
    useEffect(begin, [])

    return (
      <GestureRoot>
        {/* Android's default is white, even on white headers. Dark screens set their own style. */}
        <StatusBar barStyle="dark-content" />
        <SafeAreaProvider>
          <KeyboardProvider>
            <missingScriptContext.Provider value={MissingScript}>
              <Suspense fallback={null}>
                {start && 'isRetrying' in start && <ResultLoadingIndicator />}
                {start && 'error' in start && <StartFailure exception={start.error} retry={retry} />}
                {start && 'Screens' in start && <start.Screens />}
              </Suspense>
              <CloseGuardCover />
            </missingScriptContext.Provider>
          </KeyboardProvider>
        </SafeAreaProvider>
      </GestureRoot>
    )
  }
}
