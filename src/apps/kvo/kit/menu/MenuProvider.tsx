import { type ReactNode, useRef, useState } from 'react'
import type { MenuContent } from './MenuContent'
import { OpenMenu } from './OpenMenu'
import { type MenuController, menuContext } from './useMenu'

/** Renders the app's only pop-up menu above everything inside. */
export function MenuProvider({ children }: { children?: ReactNode }) {
  const [content, setContent] = useState<MenuContent>()
  const latest = useRef<MenuContent>(undefined)

  const [controller] = useState<MenuController>(() => {
    const change = (menu?: MenuContent) => {
      latest.current = menu
      setContent(menu)
    }
    return { show: change, close: () => change(undefined), isVisible: () => latest.current !== undefined }
  })
  // Don't close another menu that the pressed entry has opened.
  const close = () => {
    if (latest.current === content) controller.close()
  }
  return (
    <menuContext.Provider value={controller}>
      {children}
      {content && <OpenMenu content={content} close={close} />}
    </menuContext.Provider>
  )
}
