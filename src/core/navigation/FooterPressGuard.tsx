import { NavigationContext } from '@react-navigation/native'
import { PressGuard } from '@vimble/front/PressGuard'
import { type ComponentProps, useContext, useEffect, useState } from 'react'

/**
 * Ignores presses on important buttons, such as "Pay" or "Delete", for a moment after they appear or their screen gets
 * the focus. Otherwise, the second tap of a double tap could hit them.
 */
export function FooterPressGuard({ resetKey = null }: ComponentProps<typeof PressGuard>) {
  const navigation = useContext(NavigationContext)
  const [visits, setVisits] = useState(0)
  useEffect(() => navigation?.addListener('focus', () => setVisits(count => count + 1)), [navigation])
  return <PressGuard resetKey={`${visits} ${resetKey}`} />
}
