/*
 * Builds the listingCreation custom modal with this package's RoundButton and prefixed test IDs.
 */
import { createCustomModal } from '../../modal/createCustomModal'
import { packages } from '../table'
import { RoundButton } from './Button'

export const VimbleCustomModal = createCustomModal(
  packages.listingCreation,
  { RoundButton },
  { viewId: id => ({ testID: `test-${id}` }) }
)
