import { useEffect, useState } from 'react'
import { DevOptions, type DevOptionsProps } from './DevOptions'

/** The first frame does not wait for the options. */
export function DevDrawerContent(props: DevOptionsProps) {
  const [isFirst, setFirst] = useState(true)
  useEffect(() => setFirst(false), [])
  return isFirst ? null : <DevOptions {...props} />
}
