const name = 'autofilled'

let isInstalled = false

function install() {
  if (isInstalled) return
  isInstalled = true
  const style = document.createElement('style')
  // The long transition keeps the field's own background colour.
  style.textContent =
    `@keyframes ${name}{from{}to{}}` +
    `input:-webkit-autofill{animation-name:${name};animation-duration:1ms;transition:background-color 99999s}`
  document.head.append(style)
}

/**
 * Browsers hide an autofilled password from scripts until the agent touches the page. The style for autofilled fields
 * applies at once, though, so an animation in it reveals them.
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
