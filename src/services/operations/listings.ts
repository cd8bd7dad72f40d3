import { ListingsApi } from '../listings/ListingsApi'
import type { DescribeOperations } from './Operations'

export const listings: DescribeOperations = ({ get, region }) => ({
  address: 'listings',
  query: { region },
  operations: [[() => get(ListingsApi).getListingsRules(), 'GET v5/listings/rules']]
})
