const controls = ['input', 'textarea', 'button', '[tabindex="0"]'].map(each => `${each}:not([disabled])`).join()

/** Focuses the first control in a view, or the view itself, without scrolling. */
export function focusInto(view: unknown): void {
  const element = view as HTMLElement
  const control = element.querySelector<HTMLElement>(controls)
  if (!control) element.tabIndex = -1
  ;(control ?? element).focus({ preventScroll: true })
}
