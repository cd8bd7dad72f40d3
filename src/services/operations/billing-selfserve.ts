import { BillingSelfserveApi } from '../billing-selfserve/BillingSelfserveApi'
import type { DescribeOperations } from './Operations'

export const billingSelfserve: DescribeOperations = ({ get, region, brand, umstId }) => ({
  address: 'billing-selfserve',
  query: { region },
  operations: [
    [
      () => get(BillingSelfserveApi).getAccountManager({ umstId }),
      `GET v1/account-manager/${umstId}?country=${region}&businessEntity=${brand}&renewal=false`
    ]
  ]
})
