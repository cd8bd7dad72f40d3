import { KeyboardScrollView } from '@platform/KeyboardScrollView'
import { useNavigation } from '@react-navigation/native'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { Surface } from '@vimble/packages/shared-features'
import { Button } from '@vimble/packages/shared-features/Button'
import { useAtom, useAtomValue } from 'jotai'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { QuarloHeader } from '../QuarloHeader'
import type { QuarloNavigation } from '../routes'
import { Scope } from '../Scope'
import { searchTextAtom, selectionAtom } from '../state/salesAtoms'
import { useTexts } from '../texts/useTexts'
import { Charts } from './Charts'
import { Feedback } from './Feedback'
import { Report } from './Report'
import { Search, Suggestions } from './Search'

/** Shows what homes were sold for, in the whole country or in the selected place. */
export function QuarloHomeScreen() {
  const t = useTexts()
  const { navigate } = useNavigation<QuarloNavigation>()
  const { bottom } = useSafeAreaInsets()
  const [selection, select] = useAtom(selectionAtom)
  const isSearching = useAtomValue(searchTextAtom).trim() !== ''
  return (
    <Surface backgroundColor="fill/neutral/primary" style={styles.screen} testID="quarlo-home">
      <QuarloHeader title="title" />
      <Search />
      {/* A new selection starts at the top. */}
      <KeyboardScrollView
        key={selection?.objectId}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: bottom }}
      >
        {isSearching ? (
          <Suggestions />
        ) : (
          <>
            <Scope />
            <View style={styles.column}>
              {selection && (
                <Button small type="secondary" testID="quarlo-clear" onPress={() => select(null)}>
                  <Button.Text>{t('search.clear')}</Button.Text>
                </Button>
              )}
              <Charts />
              <Button type="secondary" testID="quarlo-open-transactions" onPress={() => navigate('QuarloTransactions')}>
                <Button.Text>{t('transactions.title')}</Button.Text>
              </Button>
              <Button type="secondary" testID="quarlo-open-projects" onPress={() => navigate('QuarloProjects')}>
                <Button.Text>{t('projects.open')}</Button.Text>
              </Button>
              <Report />
              <Feedback />
            </View>
          </>
        )}
        <SnackbarSpacer />
      </KeyboardScrollView>
    </Surface>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  column: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 }
})
