/*
 * Congratulates the agent on the verified licence and lists the benefits, with a footer button
 * that closes the flow. The licence is read from the store, which the surrounding stack resets
 * only when it unmounts, so the values are still there while this page is shown.
 */
import { webProps } from '@vimble/foundation/webProps'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { BadgeVerifiedAwardFill } from '@vimble/icons/BadgeVerifiedAwardFill'
import { Icon, Text, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useStore } from '../../../stores/StoreProvider'
import { useCloseFlow } from './useCloseFlow'
import { VAFooter } from './VAFooter'
import { VERIFIED_AGENTS_VIEWS_IDS } from './viewIds'

const ids = VERIFIED_AGENTS_VIEWS_IDS.VERIFIED_SUCCESS

/**
 * `as const` keeps each ID as a literal type. Plain strings would be too wide for formatMessage if
 * it accepts only known text IDs. The titles also serve as React keys, so they must differ from
 * each other.
 */
const benefits = [
  {
    title: 'agent_verification_modal.success.trust',
    description: 'agent_verification_modal.success.trust_description'
  },
  {
    title: 'agent_verification_modal.success.profile',
    description: 'agent_verification_modal.success.profile_description'
  }
] as const

export const VerifiedSuccess = observer(() => {
  const { licenseType, licenseNumber } = useStore().agentVerification
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const closeFlow = useCloseFlow()
  // Joined here so that the translated description needs a single placeholder: type X with number
  // 123 gives "X 123".
  const license = `${licenseType} ${licenseNumber}`
  // The alert role makes screen readers announce the news without the agent moving to it. The
  // tabIndex of 0 puts the scroll view in the tab order on the web, so it can be scrolled with the
  // keyboard even though its content has nothing to focus. The footer stays outside and remains
  // visible.
  return (
    <View testID={ids.CONTAINER} style={styles.page}>
      <ScrollView {...webProps({ tabIndex: 0 })} contentContainerStyle={{ padding: spacing('x4'), gap: spacing('x4') }}>
        <View role="alert" style={[styles.news, { gap: spacing('x2'), paddingVertical: spacing('x5') }]}>
          <Icon icon={BadgeVerifiedAwardFill} width={64} height={64} color="icon/success/primary" />
          <Text testID={ids.CONGRATULATIONS_TEXT} role="heading" typography="title/s" style={styles.centred}>
            {formatMessage({ id: 'agent_verification_modal.success.title' })}
          </Text>
          <Text testID={ids.CONGRATULATIONS_SUBTEXT} typography="body/s" style={styles.centred}>
            {formatMessage({ id: 'agent_verification_modal.success.description' }, { license })}
          </Text>
        </View>
        <Text testID={ids.BENEFITS_TITLE_TEXT} role="heading" typography="title/xs">
          {formatMessage({ id: 'agent_verification_modal.success.benefits' })}
        </Text>
        {benefits.map(({ title, description }) => (
          <View key={title}>
            <Text testID={ids.BENEFIT_TITLE} typography="label/s">
              {formatMessage({ id: title })}
            </Text>
            <Text testID={ids.BENEFIT_DESCRIPTION} typography="body/s">
              {formatMessage({ id: description })}
            </Text>
          </View>
        ))}
        <SnackbarSpacer />
      </ScrollView>
      <VAFooter footerText="agent_verification_modal.success.done" disabled={false} onSubmit={closeFlow} />
    </View>
  )
})

/**
 * Both centring rules are needed: alignItems centres the icon and the text blocks, while textAlign
 * centres the lines within a text that wraps.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  news: { alignItems: 'center' },
  centred: { textAlign: 'center' }
})
