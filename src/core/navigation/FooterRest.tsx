import { NavigationContext } from '@react-navigation/native'
import { PressRest } from '@vimble/front/PressRest'
import { type ComponentProps, useContext, useEffect, useState } from 'react'

/** Lets the buttons of a screen that pay, delete or lead on rest, also each time the screen comes to the front. */
export function FooterRest({ of = null }: ComponentProps<typeof PressRest>) {
  const navigation = useContext(NavigationContext)
  const [visits, setVisits] = useState(0)
  useEffect(() => navigation?.addListener('focus', () => setVisits(count => count + 1)), [navigation])
  return <PressRest of={`${visits} ${of}`} />
}
