import { Touchable } from '../press/Touchable'
import type { PatientTouchableProps } from './PatientTouchableProps'

/** Browsers distinguish clicks from drags themselves. */
export const DelayedTouchable = ({ waitFor, ...rest }: PatientTouchableProps) => <Touchable {...rest} />
