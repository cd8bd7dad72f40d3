import { PropertyTypeGroup } from '../../../base/constants/transactions'
import { IntentType } from '../data/choices'

export interface Column {
  key: string
  label: string
}

const price = { key: 'price', label: 'Price' }
const size = { key: 'size', label: 'Size' }

export const getUnitInsightsPastTransactionColumns = (): Column[] => [{ key: 'date', label: 'Date' }, price]

export function getProjectInsightsPastTransactionColumns(group?: string, intent?: IntentType): Column[] {
  if (group && intent === IntentType.Rent) return [size, price]
  const isNumbered = !group || group === PropertyTypeGroup.Hdb || group === PropertyTypeGroup.Condo
  const block = { key: 'block', label: isNumbered ? 'Block' : 'House No.' }
  if (group === PropertyTypeGroup.Landed) return [block, size, price]
  return [block, { key: 'unit', label: group === PropertyTypeGroup.Hdb ? 'Floor range' : 'Unit' }, size, price]
}
