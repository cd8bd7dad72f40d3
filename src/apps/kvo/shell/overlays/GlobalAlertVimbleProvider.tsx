import { lazyComponent } from '@vimble/foundation/lazyComponent'
import type { ReactNode } from 'react'
import { type AlertContent, globalAlertVimble } from '../../base/contexts/useGlobalAlertVimble'
import { useOverlay } from './useOverlay'

export const OpenAlert = lazyComponent(async () => (await import('./OpenAlert')).OpenAlert)

const durationOf = ({ autoHide = true, delay = 4000 }: AlertContent) => (autoHide ? delay : undefined)

/** Shows one alert at a time above its children. */
export function GlobalAlertVimbleProvider({ children }: { children?: ReactNode }) {
  const [content, controller] = useOverlay(durationOf)
  return (
    <globalAlertVimble.Provider value={controller}>
      {children}
      {content && <OpenAlert content={content} close={controller.close} />}
    </globalAlertVimble.Provider>
  )
}
