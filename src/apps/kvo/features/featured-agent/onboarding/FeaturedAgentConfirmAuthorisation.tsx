import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation, useRoute } from '@react-navigation/native'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { FEATURED_AGENT_AUTHORISATION } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation, ScreenRoute } from '../../../base/navigation/Routes'
import { Button } from '../../../kit/button/Button'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { getSlotName } from '../../../stores/featured-agent/slots'
import { PropertyImage } from '../parts/PropertyImage'

/**
 * Asks the agent to confirm that the developer has appointed them. Slots of new launches (new developments) require it.
 */
export function FeaturedAgentConfirmAuthorisation() {
  const { data, tabKey, onAuthorisationConfirmed } = useRoute<ScreenRoute<typeof FEATURED_AGENT_AUTHORISATION>>().params
  const navigation = useNavigation<ScreenNavigation>()
  const { featuredAgentAuthorisation: themeStyles } = useTheme()
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const measureFooter = useFooterLayout()
  const slotName = getSlotName(data, formatMessage)
  const title = formatMessage({ id: 'featured_agent.confirm_authorisation' })

  const onCancelPressed = () => navigation.goBack()
  const onConfirmPressed = () => {
    navigation.goBack()
    onAuthorisationConfirmed()
  }
  return (
    <View {...injectViewId('featured-agent-authorisation')} style={themeStyles.container}>
      <ScrollView bounces={false}>
        <PropertyImage tabKey={tabKey} slotData={data} />
        <View style={themeStyles.content}>
          <Text role="heading" type={Text.types.SubHeading} style={themeStyles.title}>
            {formatMessage({ id: 'featured_agent.authorisation_compliance_title' }, { slotName })}
          </Text>
          <Text>{formatMessage({ id: 'featured_agent.authorisation_compliance' })}</Text>
        </View>
        <SnackbarSpacer />
      </ScrollView>
      <View onLayout={measureFooter} style={[themeStyles.footer, styles.footer, { paddingBottom: bottom + 16 }]}>
        <Button
          id="confirm-authorisation-button"
          size={Button.sizes.Large}
          title={{ name: title }}
          withThrottle
          onPress={onConfirmPressed}
        />
        <Button
          id="cancel-authorisation-button"
          type={Button.types.Bordered}
          size={Button.sizes.Large}
          title={{ name: formatMessage({ id: 'featured_agent.authorisation_cancel' }) }}
          onPress={onCancelPressed}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ footer: { rowGap: 8 } })
