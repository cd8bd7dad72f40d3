import { useImperativeHandle } from 'react'
import { NOOP } from '../../../../base/constants/common'
import type { FieldProps } from '../FieldProps'

/** Keeps the place of a type that this version of the app does not know. */
export function EmptyField({ ref }: FieldProps) {
  useImperativeHandle(ref, () => ({ focus: NOOP }))
  return null
}
