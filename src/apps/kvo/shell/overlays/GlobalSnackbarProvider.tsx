import { type ReactNode, useState } from 'react'
import { SnackbarDuration } from '../../base/constants/common'
import { type GlobalSnackbar, globalSnackbarContext, type SnackbarContent } from '../../base/contexts/useGlobalSnackbar'
import { Snackbar } from '../../kit/Snackbar'
import { useOverlay } from './useOverlay'

/** Number of characters that can be read at a glance. */
const shortText = 45

const durationOf = ({ message, duration }: SnackbarContent) =>
  duration ?? (message.length > shortText ? SnackbarDuration.DurationToRead : SnackbarDuration.DurationShort)

/** Shows one snackbar at a time above its children. */
export function GlobalSnackbarProvider({ children }: { children?: ReactNode }) {
  const [content, controller] = useOverlay(durationOf)
  const [value] = useState<GlobalSnackbar>({ ...controller, DURATIONS: SnackbarDuration })
  const pressAction = () => {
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
        onActionPress={pressAction}
      />
    </globalSnackbarContext.Provider>
  )
}
