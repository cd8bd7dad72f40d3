import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { useNavigation, useRoute } from '@react-navigation/native'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { contactAccountManagerUrl } from '../../base/addresses/pageUrls'
import { MODAL_WEB_VIEW, type PACK_UPGRADE } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import { useAnalytics } from '../../base/hooks/useAnalytics'
import type { ScreenNavigation, ScreenRoute } from '../../base/navigation/Routes'
import { Button } from '../../kit/button/Button'
import { IconDorvelle } from '../../kit/icons/IconDorvelle'
import { Touchable } from '../../kit/press/Touchable'
import { Text } from '../../kit/text/Text'
import { useTheme } from '../../kit/theme'
import { AccountManagerInfoModal } from './AccountManagerInfoModal'

/** Benefits of a larger subscription package, and whom to contact for it. */
export function PackUpgradeScreen() {
  const { benefits } = useRoute<ScreenRoute<typeof PACK_UPGRADE>>().params
  const navigation = useNavigation<ScreenNavigation>()
  const { colors } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const { othersAnalytics } = useAnalytics()
  const { bottom } = useSafeAreaInsets()
  const measureFooter = useFooterLayout()
  const [isSheetOpen, setSheetOpen] = useState(false)
  const uri = contactAccountManagerUrl(locale)
  const learnMore = formatMessage({ id: 'pack_upgrade.learn_more' })

  const contact = () => {
    othersAnalytics.sendAnalytics('pack_upgrade_contact')
    setSheetOpen(true)
  }
  const closeSheet = () => setSheetOpen(false)
  return (
    <View style={[styles.screen, { backgroundColor: colors.surface }]}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text type={Text.types.SubHeading}>{formatMessage({ id: 'pack_upgrade.description' })}</Text>
        {benefits.map(({ icon, text }) => (
          <View key={text} style={styles.row}>
            <IconDorvelle name={icon} color={colors.primary} />
            <Text style={styles.text}>{text}</Text>
          </View>
        ))}
        {uri && (
          <Touchable
            id="pack-upgrade-learn-more"
            role="link"
            style={styles.link}
            onPress={() =>
              navigation.navigate(MODAL_WEB_VIEW, { uri, headerTitle: learnMore, useDefaultUserAgent: true })
            }
          >
            <Text style={{ color: colors.link }}>{learnMore}</Text>
          </Touchable>
        )}
        <SnackbarSpacer />
      </ScrollView>
      <View
        onLayout={measureFooter}
        style={[styles.footer, { paddingBottom: bottom + 16, borderTopColor: colors.border }]}
      >
        <Button
          id="pack-upgrade-contact"
          size={Button.sizes.Large}
          title={{ name: formatMessage({ id: 'pack_upgrade.contact' }) }}
          onPress={contact}
        />
      </View>
      <AccountManagerInfoModal isVisible={isSheetOpen} onClosePress={closeSheet} onDismiss={closeSheet} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { padding: 16, rowGap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  text: { flex: 1 },
  link: { alignSelf: 'center', minHeight: 44, justifyContent: 'center' },
  footer: { padding: 16, borderTopWidth: 1 }
})
