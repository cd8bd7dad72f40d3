/*
 * Builds the listingCreation text field and hook, centred and with themed corners.
 */
import { createTextField } from '../../text-field/createTextField'
import { packages } from '../table'

export const { TextField, useTextField } = createTextField(packages.listingCreation, {
  centred: true,
  themedCorners: true
})
