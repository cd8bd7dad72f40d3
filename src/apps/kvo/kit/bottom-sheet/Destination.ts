/** Places where bottom sheets are rendered. */
export const Destination = {
  /** Above all screens, but below messages, menus and loaders. */
  App: 'APP',
  Home: 'HOME',
  Login: 'LOGIN',
  EditListing: 'EDIT_LISTING',
  MainModals: 'MAIN_MODALS'
} as const
export type Destination = (typeof Destination)[keyof typeof Destination]
