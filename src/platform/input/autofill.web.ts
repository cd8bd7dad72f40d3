const name = 'autofilled'

let isInstalled = false

function install() {
  if (isInstalled) return
  isInstalled = true
  const style = document.createElement('style')
  // Browsers give autofilled fields another background colour. The very long transition prevents that.
  style.textContent =
    `@keyframes ${name}{from{}to{}}` +
    `input:-webkit-autofill{animation-name:${name};animation-duration:1ms;transition:background-color 99999s}`
  document.head.append(style)
}

/**
 * Calls `onFill` when the browser autofills the field. Browsers hide an autofilled password from scripts until the
 * agent touches the page, but they style the field at once, so an animation in that style reveals it.
 */
export function watchAutofill(field: unknown, onFill: () => void) {
  if (!(field instanceof HTMLInputElement)) return () => {}
  install()
  const handleAnimation = ({ animationName }: AnimationEvent) => {
    if (animationName === name) onFill()
  }
  field.addEventListener('animationstart', handleAnimation)
  return () => field.removeEventListener('animationstart', handleAnimation)
}
