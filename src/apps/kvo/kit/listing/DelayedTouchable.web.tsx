import { Touchable } from '../press/Touchable'
import type { DelayedTouchableProps } from './DelayedTouchableProps'

/** Ignores `waitFor`, because browsers distinguish clicks from drags themselves. */
export const DelayedTouchable = ({ waitFor, ...rest }: DelayedTouchableProps) => <Touchable {...rest} />
