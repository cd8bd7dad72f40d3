export { Modal } from '../shared-features/Modal'
