import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation } from '@react-navigation/native'
import { Surface, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { LIST } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { emptyState } from '../../../kit/images/emptyStates'
import { EmptyState } from '../../../kit/message/EmptyState'
import { BOTTOM_TAB_HEIGHT } from '../../../kit/tab-bar/bottomTabHeight'
import { useStore } from '../../../stores/StoreProvider'

const texts = {
  filtered: ['common.empty_state.no_exact_matches', 'lead.no_result_filters_match'],
  searched: ['lead.empty_result_title', 'lead.no_result_for_search'],
  plain: ['lead.empty_result_title', 'lead.empty_result_desc']
} as const

/** Empty state of the list, which says why there are no leads. */
export const ListEmpty = observer(() => {
  const { totalFilterCount, searchOptions } = useStore().leads
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()
  const { bottom } = useSafeAreaInsets()
  const state = totalFilterCount > 0 ? 'filtered' : searchOptions.selectedTitle ? 'searched' : 'plain'
  const [title, body] = texts[state]
  return (
    <Surface {...injectViewId('lead-list-empty')} backgroundColor="fill/neutral/secondary" style={styles.place}>
      {/* Scrollable, because the content doesn't fit on small phones. */}
      <ScrollView
        contentContainerStyle={[
          styles.content,
          { padding: spacing('x4'), paddingBottom: bottom + BOTTOM_TAB_HEIGHT + spacing('x4') }
        ]}
      >
        <EmptyState imageSource={emptyState} title={formatMessage({ id: title })} body={formatMessage({ id: body })} />
        {state === 'plain' && (
          <Button
            {...injectViewId('lead-list-empty-cta')}
            type="primary"
            style={styles.button}
            onPress={() => navigation.navigate(LIST)}
          >
            <Button.Text>{formatMessage({ id: 'lead.empty_action' })}</Button.Text>
          </Button>
        )}
      </ScrollView>
    </Surface>
  )
})

const styles = StyleSheet.create({
  place: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  button: { marginTop: 20 }
})
