/*
 * Combines this package's Modal and BottomShelf into a compact modal, with ids handled by
 * `injectViewId`.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { createCompactModal } from '../../modal/createCompactModal'
import { BottomShelf } from './BottomShelf'
import { Modal } from './Modal'

export const VimbleCompactModal = createCompactModal(Modal, BottomShelf, { viewId: injectViewId })
