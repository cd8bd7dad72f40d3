import { followArrival } from '@platform/keptFocus'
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

export interface Late<P> extends FunctionComponent<P> {
  /** Fetches the script, so that the component is drawn at once later. */
  load(): Promise<void>
}

interface LateOptions {
  /** For what works unseen: the agent is not told when it cannot be fetched. */
  isUnseen?: boolean
}

/** What is drawn in the place of a script that cannot be fetched, as after a new release. The start-up says it. */
export const missingScriptContext = createContext<ComponentType | null>(null)

/**
 * Stands in the place of a whole screen until its script is there. The navigators say it. When the script cannot be
 * fetched, it is given what tells of that.
 */
export const waitingScreenContext = createContext<ComponentType<{ children?: ReactNode }> | null>(null)

/** Whoever waits no longer than this sees nothing of it. */
const blink = 200
/** Once a browser is online again, this is soon enough. */
const pause = 2000
/** So often a script may fail to arrive while the browser is online. After that, each pause is twice as long. */
const patience = 3
const longestPause = 60_000

function AfterBlink({ children }: { children: ReactNode }) {
  const [isOver, setOver] = useState(false)
  useEffect(() => {
    const timer = setTimeout(setOver, blink, true)
    return () => clearTimeout(timer)
  }, [])
  return isOver && children
}

/**
 * A component whose script is fetched when it is first drawn. Not React's own: that one holds
 * everything back for a third of a second once its placeholder has been drawn.
 */
export function late<P extends object>(
  fetchScript: () => Promise<ComponentType<P>>,
  Waiting?: ComponentType,
  { isUnseen = false }: LateOptions = {}
): Late<P> {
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
        if (isWanted && failures >= patience) setMissing(true)
      }
      const arrive = () => {
        redraw()
        if (isScreen && isWanted) followArrival()
      }
      const attempt = () =>
        load().then(arrive, () => {
          if (!isWanted) return
          timer = setTimeout(attempt, Math.min(pause * 2 ** Math.max(0, failures + 1 - patience), longestPause))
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
      // What is late within the screen is no screen.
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
