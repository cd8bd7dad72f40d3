import { Touchable } from '../press/Touchable'
import type { PatientTouchableProps } from './PatientTouchableProps'

/** Browsers tell a click from a drag by themselves. */
export const PatientTouchable = ({ waitFor, ...rest }: PatientTouchableProps) => <Touchable {...rest} />
