import { Surface, Text } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { Image } from '@vimble/packages/kelvaro/Image'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { COUNTRY } from '../../base/constants/build'
import { LOCALIZATION_CONFIG } from '../../base/constants/localization'
import { useLocalize } from '../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../base/dates/formats'
import type { TextId } from '../../base/texts/Texts'
import { Background } from '../../kit/Background'
import { Dusk } from '../../kit/images/Dusk'
import { Street } from '../../kit/images/Street'
import { LanguageButton } from '../../kit/LanguageButton'
import { useTheme } from '../../kit/theme'
import { useStore } from '../../stores/StoreProvider'
import { Fact } from './Fact'
import { Figure } from './Figure'
import { useSignOut } from './useSignOut'

/** The snackbar of a lost connection stays, and must not cover the way out. */
const SNACKBAR_ROOM = 72

/** Who is signed in, and what waits for them. */
export const HomeScreen = observer(() => {
  const { auth, dashboard, profile, messages } = useStore()
  const { formatMessage, locale } = useLocalize()
  const { loginStatusBarColor } = useTheme()
  const { top, bottom } = useSafeAreaInsets()
  const signOut = useSignOut()
  const text = (id: TextId) => formatMessage({ id })

  useEffect(() => {
    dashboard.isDashboardMounted = true
    return () => {
      dashboard.isDashboardMounted = false
    }
  }, [dashboard])

  const { photo = [], agency, webUser } = profile.profileData
  const { rewardPoint, tier } = profile.rewardsData ?? {}
  const packageEnd = webUser?.subscriptionEnd?.date
  return (
    <Background style={styles.ground}>
      <StatusBar barStyle="light-content" backgroundColor={loginStatusBarColor} />
      <ScrollView contentContainerStyle={styles.content} bounces={false} showsVerticalScrollIndicator={false}>
        <View style={[styles.greeting, { paddingTop: top + 24 }]}>
          <Dusk />
          <View style={styles.words}>
            <Text typography="body/s" color="text/static/primary">
              {text('home.hello')}
            </Text>
            <Text testID="test-home" role="heading" typography="title/m" color="text/static/primary">
              {auth.data?.user.fullName}
            </Text>
          </View>
          {photo[0] && <Image source={photo[0]} style={styles.photo} />}
        </View>
        <Street />
        <Surface backgroundColor="surface" style={[styles.sheet, { paddingBottom: bottom + SNACKBAR_ROOM }]}>
          <View style={styles.figures}>
            <Figure
              label={text('home.new_messages')}
              value={messages.isCounted ? messages.messagesData.new : undefined}
            />
            <Figure label={text('home.reward_points')} value={rewardPoint} note={tierName(tier?.code)} />
          </View>
          <View>
            {agency?.name && <Fact label={text('home.agency')}>{agency.name}</Fact>}
            <Fact label={text('home.market')}>{text(`home.market_${COUNTRY}`)}</Fact>
            {packageEnd && (
              <Fact label={text('home.package_until')}>
                {formatISODateForCurrentLocale(packageEnd, 'D MMMM YYYY', locale)}
              </Fact>
            )}
            {LOCALIZATION_CONFIG.supported.length > 1 && (
              <Fact label={text('home.language')}>
                <LanguageButton color="text/error/primary" />
              </Fact>
            )}
          </View>
          <View style={styles.end}>
            <Button type="secondary" onPress={signOut}>
              <Button.Text>{text('home.sign_out')}</Button.Text>
            </Button>
          </View>
        </Surface>
      </ScrollView>
    </Background>
  )
})

/** "GOLD" is how the service writes it. */
const tierName = (code = '') => code.charAt(0) + code.slice(1).toLowerCase()

const styles = StyleSheet.create({
  ground: { paddingTop: 0 },
  content: { flexGrow: 1 },
  greeting: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    minHeight: 208,
    gap: 16,
    paddingHorizontal: 24,
    paddingBottom: 24
  },
  words: { flex: 1, gap: 4 },
  photo: { width: 72, height: 72, borderRadius: 36 },
  sheet: { flexGrow: 1, gap: 12, paddingHorizontal: 24, paddingTop: 24 },
  figures: { flexDirection: 'row', gap: 12 },
  end: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 16 }
})
