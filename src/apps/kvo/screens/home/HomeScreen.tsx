import { CalendarDaysOutline } from '@vimble/icons/CalendarDaysOutline'
import { GlobusMapEarthGlobeOutline } from '@vimble/icons/GlobusMapEarthGlobeOutline'
import { StarFavoriteAwardOutline } from '@vimble/icons/StarFavoriteAwardOutline'
import { Surface, Text } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { Image } from '@vimble/packages/kelvaro/Image'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { COUNTRY } from '../../constants/build'
import { useAlertDialog } from '../../contexts/useAlertDialog'
import { useLocalize } from '../../contexts/useLocalize'
import { Background } from '../../kit/Background'
import { formatDate } from '../../localization/dateLocale'
import { useStore } from '../../stores/StoreProvider'
import { useTheme } from '../../theme'
import { LanguageButton } from '../login/LanguageButton'
import { Street } from '../login/Street'
import { Fact } from './Fact'

/** Who is signed in, and what waits for them. */
export const HomeScreen = observer(() => {
  const { auth, dashboard, profile, messages } = useStore()
  const { formatMessage } = useLocalize()
  const { top, bottom } = useSafeAreaInsets()
  const { loginStatusBarColor } = useTheme()
  const signOut = useSignOut()
  const text = (id: string) => formatMessage({ id })

  useEffect(() => {
    dashboard.isDashboardMounted = true
    return () => {
      dashboard.isDashboardMounted = false
    }
  }, [dashboard])

  const { photo = [], agency, webUser } = profile.profileData
  const { rewardPoint } = profile.rewardsData ?? {}
  const packageEnd = webUser?.subscriptionEnd?.date
  const unread = messages.messagesData.new
  return (
    <Background style={{ paddingTop: 0 }}>
      <StatusBar barStyle="light-content" backgroundColor={loginStatusBarColor} />
      <ScrollView contentContainerStyle={styles.content} bounces={false}>
        <View style={[styles.greeting, { paddingTop: top + 48 }]}>
          <View style={styles.words}>
            <Text typography="body/m" color="text/static/primary">
              {text('home.hello')}
            </Text>
            <Text testID="test-home" role="heading" typography="title/m" color="text/static/primary">
              {auth.data?.user.fullName}
            </Text>
            <Text typography="body/s" color="text/static/primary">
              {[agency?.name, text(`home.market_${COUNTRY}`)].filter(Boolean).join(' · ')}
            </Text>
          </View>
          {photo[0] && <Image source={photo[0]} style={styles.photo} />}
        </View>
        <Street />
        <Surface backgroundColor="surface" style={[styles.sheet, { paddingBottom: bottom + 16 }]}>
          {unread > 0 && (
            <Fact icon={GlobusMapEarthGlobeOutline} label={text('home.new_messages')} value={`${unread}`} />
          )}
          {rewardPoint !== undefined && (
            <Fact
              icon={StarFavoriteAwardOutline}
              label={text('home.reward_points')}
              value={rewardPoint.toLocaleString('en')}
            />
          )}
          {packageEnd && (
            <Fact
              icon={CalendarDaysOutline}
              label={text('home.package_until')}
              value={formatDate(new Date(packageEnd))}
            />
          )}
          <View style={styles.end}>
            <View style={styles.language}>
              <LanguageButton color="text/active/primary" />
            </View>
            <Button type="secondary" onPress={signOut}>
              <Button.Text>{text('home.sign_out')}</Button.Text>
            </Button>
          </View>
        </Surface>
      </ScrollView>
    </Background>
  )
})

function useSignOut() {
  const { clearStore } = useStore()
  const { formatMessage } = useLocalize()
  const dialog = useAlertDialog()
  return () =>
    dialog.show({
      title: formatMessage({ id: 'home.sign_out_question' }),
      description: formatMessage({ id: 'home.sign_out_description' }),
      buttons: [
        { text: formatMessage({ id: 'common.cancel' }) },
        { text: formatMessage({ id: 'home.sign_out' }), onPress: clearStore }
      ],
      configs: { buttons: { isNotUppercase: true } }
    })
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  greeting: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 24, paddingBottom: 32 },
  words: { flex: 1, gap: 4 },
  photo: { width: 72, height: 72, borderRadius: 36 },
  sheet: { flexGrow: 1, paddingHorizontal: 24, paddingTop: 24 },
  language: { alignSelf: 'center' },
  end: { flexGrow: 1, justifyContent: 'flex-end', gap: 16 }
})
