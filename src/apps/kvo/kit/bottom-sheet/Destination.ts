/** The places where bottom sheets are drawn. */
export const Destination = {
  /** Above every screen, and below messages, menus and loaders. */
  App: 'APP',
  Home: 'HOME',
  Login: 'LOGIN',
  EditListing: 'EDIT_LISTING',
  MainModals: 'MAIN_MODALS'
} as const
export type Destination = (typeof Destination)[keyof typeof Destination]
