import { isDeveloperAccount } from '../../rules/accounts'
import { useLcv3Selector } from '../../store/useLcv3Store'
import type { FieldProps } from '../../tables/FieldConfig'
import { Input } from './Input'

/** Filled in from the CEA register. Only developer accounts can edit the name. */
export function CorporateCEANameInput({ data }: FieldProps) {
  const isOpen = useLcv3Selector(isDeveloperAccount)
  return <Input data={{ ...data, isDisabled: data.isDisabled || !isOpen }} />
}
