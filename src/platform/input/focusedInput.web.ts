export const focusedInput = (): unknown => {
  const { activeElement } = document
  return activeElement?.matches('input, textarea') ? activeElement : null
}
