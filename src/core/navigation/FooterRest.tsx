import { NavigationContext } from '@react-navigation/native'
import { fadingTime } from '@vimble/front/closing'
import { TouchCover } from '@vimble/front/TouchCover'
import { useContext, useEffect, useState } from 'react'

/** Lets the buttons of a step rest once it comes to the front: the second of two quick presses was for the step before. */
export function FooterRest() {
  const navigation = useContext(NavigationContext)
  const [isResting, setResting] = useState(true)
  useEffect(() => navigation?.addListener('focus', () => setResting(true)), [navigation])
  useEffect(() => {
    if (!isResting) return
    const timer = setTimeout(() => setResting(false), fadingTime)
    return () => clearTimeout(timer)
  }, [isResting])
  return isResting && <TouchCover />
}
