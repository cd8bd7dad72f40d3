/** On phones, the navigation library handles the back button itself. */
export const backButton = {
  setHandler(_handler: () => boolean) {},
  hold() {}
}
