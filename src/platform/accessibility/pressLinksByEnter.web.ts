/**
 * Makes Enter press links. React Native leaves that to browsers, which only do it for anchors, and most links in the
 * app aren't anchors.
 */
export function pressLinksByEnter() {
  const press = ({ target, key, repeat }: KeyboardEvent) => {
    if (key !== 'Enter' || repeat || !(target instanceof HTMLElement)) return
    if (target.getAttribute('role') === 'link' && !target.matches('a[href]')) target.click()
  }
  // Listen in the capture phase, since pressed controls stop the event's propagation.
  document.addEventListener('keydown', press, { capture: true })
}
