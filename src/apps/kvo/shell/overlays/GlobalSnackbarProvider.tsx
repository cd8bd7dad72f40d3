import { type ReactNode, useState } from 'react'
import { SnackbarDuration } from '../../base/constants/common'
import { type GlobalSnackbar, globalSnackbarContext, type SnackbarContent } from '../../base/contexts/useGlobalSnackbar'
import { Snackbar } from '../../kit/Snackbar'
import { useOverlay } from './useOverlay'

/** In characters: what can be read at a glance. */
const shortText = 45

const lifeOf = ({ message, duration }: SnackbarContent) =>
  duration ?? (message.length > shortText ? SnackbarDuration.DurationToRead : SnackbarDuration.DurationShort)

/** Draws the app's one snackbar above everything inside. */
export function GlobalSnackbarProvider({ children }: { children?: ReactNode }) {
  const [content, controller] = useOverlay(lifeOf)
  const [value] = useState<GlobalSnackbar>({ ...controller, DURATIONS: SnackbarDuration })
  const act = () => {
    controller.close()
    content?.onActionPress?.()
  }
  return (
    <globalSnackbarContext.Provider value={value}>
      {children}
      <Snackbar
        id="global-snackbar"
        visible={!!content}
        message={content?.message}
        actionText={content?.actionText}
        onActionPress={act}
      />
    </globalSnackbarContext.Provider>
  )
}
