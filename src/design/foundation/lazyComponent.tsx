import { focusLateContent } from '@platform/keptFocus'
import { networkState } from '@platform/networkState'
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
  /** Loads the script ahead of time, so that the component renders immediately later. */
  load(): Promise<void>
}

interface LazyOptions {
  /** For invisible components: shows no error if the script can't be loaded. */
  isUnseen?: boolean
}

/** Shown instead of a script that can't be loaded, as after a new release. Provided at start-up. */
export const missingScriptContext = createContext<ComponentType | null>(null)

/**
 * Shown instead of a whole screen until its script has loaded. Provided by the navigators. Its child is the error, if
 * the script can't be loaded.
 */
export const waitingScreenContext = createContext<ComponentType<{ children?: ReactNode }> | null>(null)

/** Shorter waits show no waiting screen, in ms. */
const placeholderDelay = 200
/** Time between the first attempts, in ms. Short enough for a browser that comes back online. */
const retryDelay = 2000
/** Number of failures while online until the error is shown. After that, each wait is twice as long. */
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
      // Late components inside this screen aren't screens themselves.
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
