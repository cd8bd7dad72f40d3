import { isDeveloperAccount } from '../../rules/accounts'
import { useLcv3Selector } from '../../store/useLcv3Store'
import type { FieldProps } from '../../tables/FieldConfig'
import { Input } from './Input'

/**
 * Input for the name of the agent who represents a company. The name comes from CEA, Singapore's register of agents.
 * Only property developers can edit it, because they don't need a registered agent.
 */
export function CorporateCEANameInput({ data }: FieldProps) {
  const isOpen = useLcv3Selector(isDeveloperAccount)
  return <Input data={{ ...data, isDisabled: data.isDisabled || !isOpen }} />
}
