import { useId } from 'react'

/**
 * A name for a gradient, a mask or a clip that no other drawing on the page has, and the reference to it:
 * `<LinearGradient id={id}>` paints `<Circle stroke={url} />`.
 */
export function useReference() {
  const id = useId()
  return { id, url: `url(#${id})` }
}
