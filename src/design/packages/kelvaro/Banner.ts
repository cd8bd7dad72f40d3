/*
 * Builds the kelvaro banner, wrapping this package's Button for its actions and setting two layout
 * options.
 */
import { createBanner } from '../../banner/createBanner'
import { createKitButton } from '../../banner/createKitButton'
import { packages } from '../table'
import { Button } from './Button'

export const Banner = createBanner(packages.kelvaro, {
  createButton: createKitButton(Button),
  alwaysTitled: true,
  namelessRow: true
})
