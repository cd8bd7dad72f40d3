/** How high the contents of the bar are, without what stands above them on the phone. */
export enum NavBarHeight {
  Small = 88,
  Large = 155
}
