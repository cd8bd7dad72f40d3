import { useEffect, useState } from 'react'
import { DevOptions, type DevOptionsProps } from './DevOptions'

/** Renders the options one frame later, so that the drawer opens at once. */
export function DevDrawerContent(props: DevOptionsProps) {
  const [isFirst, setFirst] = useState(true)
  useEffect(() => setFirst(false), [])
  return isFirst ? null : <DevOptions {...props} />
}
