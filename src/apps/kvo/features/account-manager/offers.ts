// Parts of the account manager that other features use.

export { AccountManagerInfoModal } from './AccountManagerInfoModal'
