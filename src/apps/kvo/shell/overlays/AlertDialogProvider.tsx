import { lazyComponent } from '@vimble/foundation/lazyComponent'
import type { ReactNode } from 'react'
import { type AlertDialogContent, alertDialogContext } from '../../base/contexts/useAlertDialog'
import { useOverlay } from './useOverlay'

export const OpenDialog = lazyComponent(async () => (await import('./OpenDialog')).OpenDialog)

/** Shows one alert dialog at a time, above everything else. */
export function AlertDialogProvider({ children }: { children?: ReactNode }) {
  const [content, controller] = useOverlay<AlertDialogContent>()
  return (
    <alertDialogContext.Provider value={controller}>
      {children}
      {content && <OpenDialog content={content} close={controller.close} />}
    </alertDialogContext.Provider>
  )
}
