import { type ComponentType, type FunctionComponent, useEffect, useReducer } from 'react'

interface Late<P> extends FunctionComponent<P> {
  /** Fetches the script, so that the component is drawn at once later. */
  load(): Promise<void>
}

/** Once a browser is online again, this is soon enough. */
const pause = 2000

/**
 * A component whose script is fetched when it is first drawn. Not React's own: that one holds
 * everything back for a third of a second once its placeholder has been drawn.
 */
export function late<P extends object>(fetchScript: () => Promise<ComponentType<P>>, Waiting?: ComponentType): Late<P> {
  let Loaded: ComponentType<P> | undefined
  const load = async () => {
    Loaded ??= await fetchScript()
  }

  function LateComponent(props: P) {
    const [, redraw] = useReducer((count: number) => count + 1, 0)
    const isDrawn = !!Loaded
    useEffect(() => {
      if (isDrawn) return
      let timer: ReturnType<typeof setTimeout> | undefined
      let isWanted = true
      const attempt = () =>
        load().then(redraw, () => {
          if (isWanted) timer = setTimeout(attempt, pause)
        })
      void attempt()
      return () => {
        isWanted = false
        clearTimeout(timer)
      }
    }, [isDrawn])
    if (Loaded) return <Loaded {...props} />
    return Waiting ? <Waiting /> : null
  }
  return Object.assign(LateComponent, { load })
}
