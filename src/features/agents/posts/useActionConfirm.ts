import { useCallback, useState } from 'react'

interface ActionConfirmOptions {
  onConfirm: () => void
  onCancel?: () => void
}

/** Returns whether a confirmation dialog is visible, and the handlers for its buttons. */
export function useActionConfirm({ onConfirm, onCancel }: ActionConfirmOptions) {
  const [isVisible, setVisible] = useState(false)
  const show = useCallback(() => setVisible(true), [])
  const hide = useCallback(() => {
    setVisible(false)
    onCancel?.()
  }, [onCancel])
  const confirm = useCallback(() => {
    setVisible(false)
    onConfirm()
  }, [onConfirm])
  return { isVisible, show, hide, confirm }
}
