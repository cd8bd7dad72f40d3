import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation } from '@react-navigation/native'
import { ArrowLeftOutline } from '@vimble/icons/ArrowLeftOutline'
import { Surface, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { ScrollView, StyleSheet } from 'react-native'
import { LEADS } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { emptyState } from '../../../kit/images/emptyStates'
import { EmptyState } from '../../../kit/message/EmptyState'
import { NavBar } from '../../../kit/nav-bar/NavBar'

/**
 * Error page for a lead that is gone or belongs to another agent. Has no retry button, because a retry wouldn't help.
 */
export function LeadMissing() {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()
  return (
    <Surface {...injectViewId('lead-missing')} backgroundColor="fill/neutral/secondary" style={styles.page}>
      <NavBar
        type="title-caption"
        safeArea
        title=""
        leftIcon={ArrowLeftOutline}
        leftIconLabel={formatMessage({ id: 'common.back' })}
        onLeftIconPress={() => navigation.goBack()}
        borderBottomWidth={1}
      />
      <ScrollView contentContainerStyle={[styles.content, { padding: spacing('x4'), gap: spacing('x5') }]}>
        <EmptyState
          imageSource={emptyState}
          title={formatMessage({ id: 'lead.missing.title' })}
          body={formatMessage({ id: 'lead.missing.desc' })}
        />
        <Button {...injectViewId('lead-missing-leads')} type="primary" onPress={() => navigation.navigate(LEADS)}>
          <Button.Text>{formatMessage({ id: 'lead.missing.leads' })}</Button.Text>
        </Button>
      </ScrollView>
    </Surface>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' }
})
