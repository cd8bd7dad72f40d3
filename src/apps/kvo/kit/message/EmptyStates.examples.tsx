/*
 * Catalogue entries that show the empty, no-results and server error views with sample texts,
 * partly in Thai. Each entry maps a name to elements wrapped in Sample, whose `locale` switches
 * the views that look up their own texts. The handlers do nothing, so pressing a button leaves an
 * entry as it is.
 */
import { examples } from '@vimble/catalogue/Examples'
import { View } from 'react-native'
import { Sample } from '../examples/Sample'
import { NoLeads } from '../images/emptyStates'
import { EmptyState } from './EmptyState'
import { EmptyView } from './EmptyView'
import { NewServerErrorView } from './NewServerErrorView'
import { NoResults } from './NoResults'
import { ServerErrorView } from './ServerErrorView'

const press = () => undefined

/**
 * The `EmptyState` parameter shadows the import, so the first entry draws the component that the
 * catalogue hands in, while the other views come straight from their imports. The full-screen
 * error views sit in boxes of a fixed height because their content uses `flex: 1` and needs a
 * parent with a height to fill.
 */
export default examples('Kit: empty states', { kelvaro: { EmptyState } }, ({ EmptyState }) => ({
  Nothing: (
    <Sample gap={24}>
      <EmptyState
        imageSource={NoLeads}
        title="No leads yet"
        body="Buyers who write to you about a listing will appear here."
      />
      <EmptyState title="ยังไม่มีผู้สนใจที่ติดต่อเข้ามาในช่วงนี้" body="ผู้ซื้อที่ติดต่อคุณเกี่ยวกับประกาศจะแสดงที่นี่" />
    </Sample>
  ),
  'With a way out': (
    <Sample>
      <EmptyView
        id="watchlist"
        imageSource={NoLeads}
        title="Nothing on your watchlist"
        body="Follow a district to hear of new listings there."
        buttonText="Follow a district"
        onButtonPress={press}
      />
    </Sample>
  ),
  'A search without results': (
    <>
      <Sample>
        <NoResults />
      </Sample>
      <Sample locale="th">
        <NoResults />
      </Sample>
    </>
  ),
  'What could not be fetched': (
    <Sample>
      <ServerErrorView onPressTryAgain={press} />
    </Sample>
  ),
  'A screen that could not be fetched': (
    <Sample>
      <View style={{ height: 520 }}>
        <NewServerErrorView withNavBar onPressTryAgain={press} onPressDismiss={press} />
      </View>
    </Sample>
  ),
  'The same in Thai': (
    <Sample locale="th">
      <ServerErrorView onPressTryAgain={press} />
      <View style={{ height: 420 }}>
        <NewServerErrorView onPressTryAgain={press} onPressDismiss={press} />
      </View>
    </Sample>
  )
}))
