// What other features use of the account manager.

export { AccountManagerInfoModal } from './AccountManagerInfoModal'
