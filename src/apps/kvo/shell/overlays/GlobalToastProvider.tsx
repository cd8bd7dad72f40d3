import { useSnackbarPosition } from '@vimble/front/useSnackbarPosition'
import type { ReactNode } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { globalToastContext, type ToastContent } from '../../base/contexts/useGlobalToast'
import { Toast, toastBottom } from '../../kit/Toast'
import { useOverlay } from './useOverlay'

const durationOf = ({ timeout = 5000 }: ToastContent) => timeout

/** Shows one toast at a time above its children. */
export function GlobalToastProvider({ children }: { children?: ReactNode }) {
  const [content, controller] = useOverlay(durationOf)
  const { bottom: inset } = useSafeAreaInsets()
  const { bottom, measure } = useSnackbarPosition({
    isShown: !!content,
    usual: inset + toastBottom(content?.offsetBottomNav),
    texts: [content?.message]
  })
  return (
    <globalToastContext.Provider value={controller}>
      {children}
      {content && (
        <Toast
          visible
          message={content.message}
          icon={content.icon}
          bottom={bottom - inset}
          onLayout={measure}
          style={content.style}
        />
      )}
    </globalToastContext.Provider>
  )
}
