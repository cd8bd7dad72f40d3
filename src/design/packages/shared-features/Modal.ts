import { createModal } from '../../modal/createModal'
import { packages } from '../table'

export const Modal = createModal(packages.sharedFeatures)
