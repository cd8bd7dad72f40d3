import type { ReactNode } from 'react'
import { globalToastContext, type ToastContent } from '../../base/contexts/useGlobalToast'
import { Toast } from '../../kit/Toast'
import { useOverlay } from './useOverlay'

const lifeOf = ({ timeout = 5000 }: ToastContent) => timeout

/** Draws the app's one toast above everything inside. */
export function GlobalToastProvider({ children }: { children?: ReactNode }) {
  const [content, controller] = useOverlay(lifeOf)
  return (
    <globalToastContext.Provider value={controller}>
      {children}
      {content && (
        <Toast
          visible
          message={content.message}
          icon={content.icon}
          offsetBottomNav={content.offsetBottomNav}
          style={content.style}
        />
      )}
    </globalToastContext.Provider>
  )
}
