import { type ReactNode, useState } from 'react'
import { type TooltipContent, type TooltipController, tooltipContext } from '../../base/contexts/useTooltip'
import { OpenTooltip } from './OpenTooltip'

/** Renders the app's only tooltip above everything inside. */
export function TooltipHost({ children }: { children?: ReactNode }) {
  const [content, setContent] = useState<TooltipContent>()
  const [controller] = useState<TooltipController>(() => ({
    show: setContent,
    close: () => setContent(undefined)
  }))
  return (
    <tooltipContext.Provider value={controller}>
      {children}
      {content && <OpenTooltip content={content} close={controller.close} />}
    </tooltipContext.Provider>
  )
}
