/** Adds the parts of a compound component, so that callers can write `Modal.Header.Title`. */
export function withStaticProperties<C extends object, P extends object>(component: C, parts: P): C & P {
  return Object.assign(component, parts)
}
