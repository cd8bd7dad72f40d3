/** The navigation hears a phone's back button by itself. */
export const backButton = {
  setHandler(_handler: () => boolean) {},
  hold() {}
}
