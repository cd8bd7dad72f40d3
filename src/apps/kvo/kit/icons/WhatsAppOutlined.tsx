/*
 * Speech bubble with a handset. The path sets no colour and the default fill is `none`, so nothing
 * is visible until a screen passes `fill`.
 */
import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const WhatsAppOutlined = createIcon(
  { width: 24, height: 24 },
  <Path
    d="M12 2.5a9.5 9.5 0 0 0-8.2 14.3l-1.3 4.7 4.8-1.3A9.5 9.5 0 1 0 12 2.5zM12 4a8 8 0 1 1-4.2 14.8l-.3-.2-2.8.8.8-2.7-.2-.3A8 8 0 0 1 12 4zM9.3 7.7c-.3 0-.6.1-.8.4-.6.6-.9 1.3-.8 2.1.2 1.2.9 2.4 1.9 3.5 1.1 1.1 2.5 2 3.9 2.3.9.2 1.8-.1 2.4-.8.3-.4.3-.8 0-1l-1.7-1c-.3-.2-.6-.1-.8.1l-.6.7c-1.2-.5-2.1-1.4-2.7-2.6l.6-.6c.2-.2.3-.5.2-.8l-.8-1.9c-.1-.3-.4-.4-.8-.4z"
    fillRule="evenodd"
  />
)
