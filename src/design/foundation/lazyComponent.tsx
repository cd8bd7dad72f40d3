import { focusLateContent } from '@platform/accessibility/keptFocus'
import { networkState } from '@platform/network/networkState'
import {
  type ComponentType,
  createContext,
  type FunctionComponent,
  type ReactNode,
  useContext,
  useEffect,
  useReducer,
  useState
} from 'react'

export interface LazyComponent<P> extends FunctionComponent<P> {
  /** Preloads the script, so that the component can render immediately later. */
  load(): Promise<void>
}

interface LazyOptions {
  /** For invisible components: shows no error if the script can't be loaded. */
  isUnseen?: boolean
}

/** Component shown if a script can't be loaded, for example after a new release. Provided at start-up. */
export const missingScriptContext = createContext<ComponentType | null>(null)

/**
 * Component shown in place of a screen until the screen's script has loaded. Provided by the navigators. If the script
 * can't be loaded, the component gets the error message as its child.
 */
export const waitingScreenContext = createContext<ComponentType<{ children?: ReactNode }> | null>(null)

/** Delay before the placeholder of a screen appears, in ms. */
const placeholderDelay = 200
/** Initial delay between attempts to load a script, in ms. Short, so that a browser recovers soon after an outage. */
const retryDelay = 2000
/** Number of failed attempts while online after which the error is shown. From then on, the delay doubles each time. */
const maxFailures = 3
const maxRetryDelay = 60_000

function DelayedPlaceholder({ children }: { children: ReactNode }) {
  const [isOver, setOver] = useState(false)
  useEffect(() => {
    const timer = setTimeout(setOver, placeholderDelay, true)
    return () => clearTimeout(timer)
  }, [])
  return isOver && children
}

/**
 * Creates a component whose script is loaded on its first render. Unlike `React.lazy`, it renders the content as soon
 * as the script has loaded. `React.lazy` waits a third of a second once its placeholder has been rendered.
 */
export function lazyComponent<P extends object>(
  fetchScript: () => Promise<ComponentType<P>>,
  Placeholder?: ComponentType,
  { isUnseen = false }: LazyOptions = {}
): LazyComponent<P> {
  let Loaded: ComponentType<P> | undefined
  const load = async () => {
    Loaded ??= await fetchScript()
  }

  function LoadingComponent(props: P) {
    const [, rerender] = useReducer((count: number) => count + 1, 0)
    const [isMissing, setMissing] = useState(false)
    const Missing = useContext(missingScriptContext)
    const WaitingScreen = useContext(waitingScreenContext)
    const isScreen = !!WaitingScreen
    const isLoaded = !!Loaded
    useEffect(() => {
      if (isLoaded) return
      let timer: ReturnType<typeof setTimeout> | undefined
      let isMounted = true
      let failures = 0
      const countFailure = async () => {
        const { isConnected } = await networkState.fetch()
        failures = isConnected === false ? 0 : failures + 1
        if (isMounted && failures >= maxFailures) setMissing(true)
      }
      const handleLoaded = () => {
        rerender()
        if (isScreen && isMounted) focusLateContent()
      }
      const attempt = () =>
        load().then(handleLoaded, () => {
          if (!isMounted) return
          timer = setTimeout(
            attempt,
            Math.min(retryDelay * 2 ** Math.max(0, failures + 1 - maxFailures), maxRetryDelay)
          )
          countFailure().catch(() => undefined)
        })
      void attempt()
      return () => {
        isMounted = false
        clearTimeout(timer)
      }
    }, [isLoaded, isScreen])
    if (Loaded) {
      const content = <Loaded {...props} />
      // Lazy components inside this screen aren't screens themselves, so they don't show the placeholder of a screen.
      return isScreen ? <waitingScreenContext.Provider value={null}>{content}</waitingScreenContext.Provider> : content
    }
    const failure = isMissing && Missing && !isUnseen ? <Missing /> : undefined
    if (Placeholder || !WaitingScreen) return failure ?? (Placeholder ? <Placeholder /> : null)
    return (
      <DelayedPlaceholder>
        <WaitingScreen>{failure}</WaitingScreen>
      </DelayedPlaceholder>
    )
  }
  return Object.assign(LoadingComponent, { load })
}
