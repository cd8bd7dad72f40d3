import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { SwitchToggle } from '../../../kit/choice/SwitchToggle'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { ProfileLoader } from '../ProfileLoader'
import { useNewsletters } from './useNewsletters'

/** The agent's e-mail address, and whether they get newsletters. */
export const EmailAndNewsletterScreen = observer(() => {
  const { auth } = useStore()
  const { accountSettingStyle: themeStyles, colors } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <ScrollView style={themeStyles.container} contentContainerStyle={themeStyles.content}>
      <Text type={Text.types.Caption} style={{ color: colors.textSecondary }}>
        {formatMessage({ id: 'email_newsletter.email' })}
      </Text>
      <Text id="email-newsletter-email" selectable>
        {auth.data?.user.email || '-'}
      </Text>
      <ProfileLoader>
        <Newsletters />
      </ProfileLoader>
    </ScrollView>
  )
})

const Newsletters = observer(() => {
  const { accountSettingStyle: themeStyles, colors } = useTheme()
  const { formatMessage } = useLocalize()
  const { isOn, toggle } = useNewsletters()
  const title = formatMessage({ id: 'email_newsletter.newsletters' })
  return (
    <View style={[themeStyles.row, styles.row]}>
      <View style={styles.texts}>
        <Text type={Text.types.BodyBold1}>{title}</Text>
        <Text type={Text.types.Caption} style={{ color: colors.textSecondary }}>
          {formatMessage({ id: 'email_newsletter.newsletters_description' })}
        </Text>
      </View>
      <SwitchToggle id="email-newsletter-switch" accessibilityLabel={title} isOn={isOn} onChangeValue={toggle} />
    </View>
  )
})

const styles = StyleSheet.create({ row: { columnGap: 16, marginTop: 24 }, texts: { flex: 1, rowGap: 4 } })
