import { NavigationContext } from '@react-navigation/native'
import { PressGuard } from '@vimble/front/PressGuard'
import { type ComponentProps, useContext, useEffect, useState } from 'react'

/**
 * Makes a screen's buttons that pay, delete or continue ignore presses for a moment, also each time the screen comes to
 * the front.
 */
export function FooterPressGuard({ resetKey = null }: ComponentProps<typeof PressGuard>) {
  const navigation = useContext(NavigationContext)
  const [visits, setVisits] = useState(0)
  useEffect(() => navigation?.addListener('focus', () => setVisits(count => count + 1)), [navigation])
  return <PressGuard resetKey={`${visits} ${resetKey}`} />
}
