// Exports the account manager's components for other features.

export { AccountManagerInfoModal } from './AccountManagerInfoModal'
