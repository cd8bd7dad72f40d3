import { useEffect, useState } from 'react'
import { KEY } from '../../base/storage/KEY'
import { records } from '../../base/storage/records'

const ignore = () => undefined

/** Whether a tip is still to be shown: each introduces something once on each phone. */
export function useTip(name: keyof typeof KEY) {
  const [isShown, setShown] = useState(false)
  useEffect(() => {
    let isWanted = true
    records.getItem(KEY[name]).then(due => isWanted && setShown(due !== false), ignore)
    return () => {
      isWanted = false
    }
  }, [name])
  const close = () => {
    setShown(false)
    records.setItem(KEY[name], false).catch(ignore)
  }
  return { isShown, close }
}
