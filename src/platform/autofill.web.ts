const name = 'autofilled'

let isInstalled = false

function install() {
  if (isInstalled) return
  isInstalled = true
  const style = document.createElement('style')
  // The long transition keeps the ground that the field has.
  style.textContent =
    `@keyframes ${name}{from{}to{}}` +
    `input:-webkit-autofill{animation-name:${name};animation-duration:1ms;transition:background-color 99999s}`
  document.head.append(style)
}

/**
 * A browser that fills a saved password into a new page tells the page of it only once somebody touches it.
 * Its own look for such fields is what gives it away.
 */
export function watchAutofill(field: unknown, onFill: () => void) {
  if (!(field instanceof HTMLInputElement)) return () => {}
  install()
  const notice = ({ animationName }: AnimationEvent) => {
    if (animationName === name) onFill()
  }
  field.addEventListener('animationstart', notice)
  return () => field.removeEventListener('animationstart', notice)
}
