import { useApolloClient } from '@apollo/client/react'
import { useRoute } from '@react-navigation/native'
import { View } from 'react-native'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import { usePages } from '../../../base/requests/usePages'
import { ResultList } from '../../../kit/lists/ResultList'
import { RootView } from '../../../kit/RootView'
import { ANNOUNCEMENTS_QUERY } from './ANNOUNCEMENTS_QUERY'
import { AnnouncementItem } from './AnnouncementItem'
import { getAnnouncementIcon } from './getAnnouncementIcon'

const PAGE_SIZE = 20

export function AnnouncementList() {
  const client = useApolloClient()
  const { announcementTypes } = useRoute<ScreenRoute<'AnnouncementList'>>().params
  const list = usePages('', async token => {
    const variables = { page: Number(token ?? 1), limit: PAGE_SIZE }
    const { data } = await client.query({ query: ANNOUNCEMENTS_QUERY, variables, fetchPolicy: 'no-cache' })
    return data?.announcementList
  })
  return (
    <RootView>
      <ResultList
        {...list}
        keyOf={({ id }) => id}
        renderRow={({ typeCode, ...announcement }) => (
          <View style={{ paddingHorizontal: 16 }}>
            <AnnouncementItem {...announcement} announcementIcon={getAnnouncementIcon(announcementTypes, typeCode)} />
          </View>
        )}
      />
    </RootView>
  )
}
