import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { injectViewId } from '@platform/react/injectViewId'
import { Image } from '@vimble/packages/kelvaro/Image'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Button } from '../../../kit/button/Button'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { pagesIn } from './onboardings'

interface IntroPageProps {
  onNextPress?: () => void
  onBackPress?: () => void
}

/** First page of the onboarding, from which the agent can skip the others. */
export const IntroPage = observer(({ onNextPress, onBackPress }: IntroPageProps) => {
  const { locale } = useStore().appState
  const { featuredAgentOnboarding: themeStyles } = useTheme()
  const { formatMessage } = useLocalize()
  const { top, bottom } = useSafeAreaInsets()
  const measureFooter = useFooterLayout()
  const { intro } = pagesIn(locale)
  if (!intro) return null
  return (
    <View {...injectViewId('featured-agent-intro')} style={[themeStyles.container, { paddingTop: top }]}>
      <View style={styles.content}>
        <Text role="heading" type={Text.types.H3} style={styles.title}>
          {formatMessage({ id: intro.title })}
        </Text>
        <Image source={intro.foreground} contentFit="contain" style={themeStyles.image} />
      </View>
      <View onLayout={measureFooter} style={[styles.footer, { paddingBottom: bottom + 24 }]}>
        <Button
          id="featured-agent-maybe-later"
          type={Button.types.Textonly}
          size={Button.sizes.Large}
          title={{ name: formatMessage({ id: intro.leftCta }) }}
          style={styles.button}
          onPress={onBackPress}
        />
        <Button
          id="featured-agent-learn-more"
          size={Button.sizes.Large}
          title={{ name: formatMessage({ id: intro.rightCta }) }}
          style={styles.button}
          onPress={onNextPress}
        />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center', rowGap: 32, padding: 24 },
  title: { textAlign: 'center' },
  footer: { flexDirection: 'row', columnGap: 8, paddingHorizontal: 24, paddingTop: 16 },
  button: { flex: 1 }
})
