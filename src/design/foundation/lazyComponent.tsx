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

interface LateOptions {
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
const shortWait = 200
/** Time between the first attempts, in ms. Short enough for a browser that comes back online. */
const pause = 2000
/** Number of failures while online until the error is shown. After that, each wait is twice as long. */
const maxFailures = 3
const longestPause = 60_000

function AfterBlink({ children }: { children: ReactNode }) {
  const [isOver, setOver] = useState(false)
  useEffect(() => {
    const timer = setTimeout(setOver, shortWait, true)
    return () => clearTimeout(timer)
  }, [])
  return isOver && children
}

/**
 * Creates a component whose script is loaded on its first render. Not `React.lazy`, which holds everything back for a
 * third of a second once its placeholder has been rendered.
 */
export function lazyComponent<P extends object>(
  fetchScript: () => Promise<ComponentType<P>>,
  Waiting?: ComponentType,
  { isUnseen = false }: LateOptions = {}
): LazyComponent<P> {
  let Loaded: ComponentType<P> | undefined
  const load = async () => {
    Loaded ??= await fetchScript()
  }

  function LateComponent(props: P) {
    const [, redraw] = useReducer((count: number) => count + 1, 0)
    const [isMissing, setMissing] = useState(false)
    const Missing = useContext(missingScriptContext)
    const WaitingScreen = useContext(waitingScreenContext)
    const isScreen = !!WaitingScreen
    const isDrawn = !!Loaded
    useEffect(() => {
      if (isDrawn) return
      let timer: ReturnType<typeof setTimeout> | undefined
      let isWanted = true
      let failures = 0
      const count = async () => {
        const { isConnected } = await networkState.fetch()
        failures = isConnected === false ? 0 : failures + 1
        if (isWanted && failures >= maxFailures) setMissing(true)
      }
      const arrive = () => {
        redraw()
        if (isScreen && isWanted) focusLateContent()
      }
      const attempt = () =>
        load().then(arrive, () => {
          if (!isWanted) return
          timer = setTimeout(attempt, Math.min(pause * 2 ** Math.max(0, failures + 1 - maxFailures), longestPause))
          count().catch(() => undefined)
        })
      void attempt()
      return () => {
        isWanted = false
        clearTimeout(timer)
      }
    }, [isDrawn, isScreen])
    if (Loaded) {
      const content = <Loaded {...props} />
      // Late components inside this screen aren't screens themselves.
      return isScreen ? <waitingScreenContext.Provider value={null}>{content}</waitingScreenContext.Provider> : content
    }
    const failure = isMissing && Missing && !isUnseen ? <Missing /> : undefined
    if (Waiting || !WaitingScreen) return failure ?? (Waiting ? <Waiting /> : null)
    return (
      <AfterBlink>
        <WaitingScreen>{failure}</WaitingScreen>
      </AfterBlink>
    )
  }
  return Object.assign(LateComponent, { load })
}
