/** Height of the bar's content, without the phone's status bar. */
export enum NavBarHeight {
  Small = 88,
  Large = 155
}
