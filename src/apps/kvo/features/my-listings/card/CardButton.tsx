import type { ReactNode } from 'react'
import { Touchable, type TouchableProps } from '../../../kit/press/Touchable'
import { useTheme } from '../../../kit/theme'

/** Up to the height that a finger needs, and no further than half the way to the next one. */
const slop = { top: 6, bottom: 6, left: 4, right: 4 }

/** The frame that all buttons on a card's face share. */
export function CardButton({
  children,
  ...rest
}: Omit<TouchableProps, 'style' | 'children'> & { children: ReactNode }) {
  const { listingCard: look } = useTheme()
  return (
    <Touchable hitSlop={slop} {...rest} style={look.button}>
      {children}
    </Touchable>
  )
}
