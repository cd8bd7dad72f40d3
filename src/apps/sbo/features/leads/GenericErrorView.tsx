import { RefreshControl, ScrollView, StyleSheet } from 'react-native'
import { translate } from '../../base/texts/translate'
import { ErrorView } from '../../kit/message/ErrorView'

/** In the place of leads that could not be loaded. Pulling does nothing in browsers, so there is a button, too. */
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
