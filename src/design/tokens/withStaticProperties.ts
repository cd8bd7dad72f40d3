/** Gives a compound component its parts, so that callers write `Modal.Header.Title`. */
export function withStaticProperties<C extends object, P extends object>(component: C, parts: P): C & P {
  return Object.assign(component, parts)
}
