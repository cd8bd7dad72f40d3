import { useApolloClient } from '@apollo/client/react'
import { useNavigation, useRoute } from '@react-navigation/native'
import { useCallback } from 'react'
import { LocationFormatter } from '../../../base/formats/LocationFormatter'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import { useAnswer } from '../../../base/requests/useAnswer'
import { translate } from '../../../base/texts/translate'
import { Header } from '../../../kit/header/Header'
import { RootView } from '../../../kit/RootView'
import { LISTING_QUERY } from '../../../stores/listings/LISTING_QUERY'
import { useListingsNews } from '../../../stores/listings-management/useListingsNews'

/** The overview of one listing. */
export function Listing() {
  const { listingId } = useRoute<ScreenRoute<'Listing'>>().params
  const client = useApolloClient()
  const load = useCallback(async () => {
    const variables = { id: listingId }
    const { data } = await client.query({ query: LISTING_QUERY, variables, fetchPolicy: 'no-cache' })
    return data?.listing
  }, [client, listingId])
  const { data, reload } = useAnswer(load)
  useListingsNews(() => void reload())
  return (
    <RootView>
      <Header
        navigation={useNavigation()}
        title={LocationFormatter.addressTitle(data?.location) ?? translate('listing_overview')}
      />
    </RootView>
  )
}
