/** The places where bottom sheets are drawn. */
export const Destination = {
  Home: 'HOME',
  Login: 'LOGIN',
  EditListing: 'EDIT_LISTING',
  MainModals: 'MAIN_MODALS'
} as const
export type Destination = (typeof Destination)[keyof typeof Destination]
