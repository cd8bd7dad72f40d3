import { useId } from 'react'

/**
 * Returns an ID for a gradient, mask or clip path that is unique on the page, and the URL that refers to it:
 * `<LinearGradient id={id}>` paints `<Circle stroke={url} />`.
 */
export function useReference() {
  const id = useId()
  return { id, url: `url(#${id})` }
}
