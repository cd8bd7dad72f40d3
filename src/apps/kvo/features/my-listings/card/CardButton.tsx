import type { ReactNode } from 'react'
import { Touchable, type TouchableProps } from '../../../kit/press/Touchable'
import { useTheme } from '../../../kit/theme'

/** The frame that all buttons on a card's face share. */
export function CardButton({
  children,
  ...rest
}: Omit<TouchableProps, 'style' | 'children'> & { children: ReactNode }) {
  const { listingCard: look } = useTheme()
  return (
    <Touchable {...rest} style={look.button}>
      {children}
    </Touchable>
  )
}
