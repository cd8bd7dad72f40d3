import type { ReactNode } from 'react'
import { Touchable, type TouchableProps } from '../../../kit/press/Touchable'
import { useTheme } from '../../../kit/theme'

/** Extends the touch target to the recommended height, but at most halfway to the next button. */
const slop = { top: 6, bottom: 6, left: 4, right: 4 }

/** Common frame of the buttons on a card. */
export function CardButton({
  children,
  ...rest
}: Omit<TouchableProps, 'style' | 'children'> & { children: ReactNode }) {
  const { listingCard: styles } = useTheme()
  return (
    <Touchable hitSlop={slop} {...rest} style={styles.button}>
      {children}
    </Touchable>
  )
}
