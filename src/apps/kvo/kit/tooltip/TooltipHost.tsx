import { type ReactNode, useState } from 'react'
import { type TooltipContent, type TooltipController, tooltipContext } from '../../base/contexts/useTooltip'
import { OpenTooltip } from './OpenTooltip'

/** Shows tooltips on top of its children, one at a time. */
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
