/*
 * Builds the insights popover with a filled pointer. Its action props, `appearance` and `size`,
 * must suit the two-axis Button passed in.
 */
import { createFilledPointer } from '../../popover/createFilledPointer'
import { createPopover } from '../../popover/createPopover'
import { packages } from '../table'
import { Button, IconButton } from './Button'

export const Popover = createPopover(packages.insights, {
  PointerIndicator: createFilledPointer(packages.insights),
  IconButton,
  Button,
  actionProps: { appearance: 'light', size: 'small' }
})
