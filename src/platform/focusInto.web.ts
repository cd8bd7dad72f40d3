const controls = ['input', 'textarea', 'button', '[tabindex="0"]'].map(each => `${each}:not([disabled])`).join()

/** Focuses the first control in a view, or the view itself, without scrolling. */
export function focusInto(view: unknown): void {
  const place = view as HTMLElement
  const control = place.querySelector<HTMLElement>(controls)
  if (!control) place.tabIndex = -1
  ;(control ?? place).focus({ preventScroll: true })
}
