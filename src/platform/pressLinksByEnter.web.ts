/** Browsers press anchors by Enter, and React Native leaves that to them. Most links of the app are no anchors. */
export function pressLinksByEnter() {
  const press = ({ target, key, repeat }: KeyboardEvent) => {
    if (key !== 'Enter' || repeat || !(target instanceof HTMLElement)) return
    if (target.getAttribute('role') === 'link' && !target.matches('a[href]')) target.click()
  }
  // Pressed controls keep the event from going further.
  document.addEventListener('keydown', press, { capture: true })
}
