import { useNavigation } from '@react-navigation/native'
import { translate } from '../../../base/texts/translate'
import type { UserRecord } from '../../../base/user/UserRecord'
import type { Organisation } from '../../../base/user/Viewer'
import { Header } from '../../../kit/header/Header'
import { RootView } from '../../../kit/RootView'

/** What narrows the list. Whatever does not is left out. */
export interface ListingsFilterValues {
  channelCode?: number
  isAuction?: true
  propertyCategoryTypeCode?: number
  propertyTypeCode?: number
  unitTypeCode?: number
  listingProductCode?: number
  organisation?: Organisation
  lister?: { id: number; fullName?: unknown }
  listingListerType?: 'primary' | 'secondary'
  quality?: boolean
  fromPrice?: number
  toPrice?: number
  isAutoUpgrade?: boolean
}

export interface FilterParams {
  filterParams?: ListingsFilterValues | null
  onSubmitFilter: (values: ListingsFilterValues) => void
  user?: UserRecord
}

/** Narrows the list of listings. */
export const ListingsFilter = () => (
  <RootView>
    <Header navigation={useNavigation()} title={translate('filters')} />
  </RootView>
)
