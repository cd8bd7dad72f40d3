/*
 * Builds the listingCreation popover with an outlined pointer. Its action props, `type` and
 * `small`, must suit the single-axis Button passed in.
 */
import { createOutlinedPointer } from '../../popover/createOutlinedPointer'
import { createPopover } from '../../popover/createPopover'
import { packages } from '../table'
import { Button, IconButton } from './Button'

export const Popover = createPopover(packages.listingCreation, {
  PointerIndicator: createOutlinedPointer(packages.listingCreation),
  IconButton,
  Button,
  actionProps: { type: 'light', small: true }
})
