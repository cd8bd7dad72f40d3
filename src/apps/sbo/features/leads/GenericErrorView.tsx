import { RefreshControl, ScrollView, StyleSheet } from 'react-native'
import { translate } from '../../base/texts/translate'
import { ErrorView } from '../../kit/message/ErrorView'

/** Shown if leads can't be loaded. Has a retry button, because pull to refresh doesn't work in browsers. */
export const GenericErrorView = ({ retry }: { retry: () => void }) => (
  <ScrollView
    contentContainerStyle={styles.content}
    refreshControl={<RefreshControl refreshing={false} onRefresh={retry} />}
  >
    <ErrorView
      title={translate('generic_error_title')}
      description={translate('generic_error_description')}
      actionLabel={translate('try_again')}
      action={retry}
    />
  </ScrollView>
)

const styles = StyleSheet.create({ content: { flexGrow: 1 } })
