import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { injectViewId } from '@platform/react/injectViewId'
import { ArrowLeftOutline } from '@vimble/icons/ArrowLeftOutline'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { toolsScoutvale as Picture } from '../../../kit/images/tools'
import { NavBar } from '../../../kit/nav-bar/NavBar'
import { FeatureCard } from './FeatureCard'

interface ScoutvaleWelcomeScreenProps {
  userName: string
  onGetStarted: () => void
  onBackPress: () => void
}

const cards = [
  ['filter', 'checklist'],
  ['gains', 'chart'],
  ['export', 'launch']
] as const

/** Introduces Scoutvale, and leads to the filters. */
export function ScoutvaleWelcomeScreen({ userName, onGetStarted, onBackPress }: ScoutvaleWelcomeScreenProps) {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  return (
    <Surface {...injectViewId('scoutvale-welcome')} backgroundColor="fill/neutral/secondary" style={styles.page}>
      <NavBar
        type="title-caption"
        safeArea
        title={formatMessage({ id: 'scoutvale.title' })}
        leftIcon={ArrowLeftOutline}
        leftIconLabel={formatMessage({ id: 'common.back' })}
        onLeftIconPress={onBackPress}
      />
      <ScrollView contentContainerStyle={{ padding: spacing('x4'), gap: spacing('x6') }}>
        <View style={[styles.heading, { gap: spacing('x2') }]}>
          <Picture width={96} height={96} />
          <Text role="heading" typography="title/s" style={styles.centred}>
            {formatMessage({ id: 'scoutvale.welcome.greeting' }, { name: userName })}
          </Text>
          <Text typography="body/s" color="text/active/secondary" style={styles.centred}>
            {formatMessage({ id: 'scoutvale.welcome.description' })}
          </Text>
        </View>
        {cards.map(([name, icon]) => (
          <FeatureCard
            key={name}
            icon={icon}
            title={formatMessage({ id: `scoutvale.welcome.${name}.title` })}
            description={formatMessage({ id: `scoutvale.welcome.${name}.description` })}
          />
        ))}
      </ScrollView>
      <View onLayout={useFooterLayout()} style={{ padding: spacing('x4'), paddingBottom: bottom || spacing('x4') }}>
        <Button {...injectViewId('scoutvale-get-started')} onPress={onGetStarted}>
          <Button.Text>{formatMessage({ id: 'scoutvale.welcome.start' })}</Button.Text>
        </Button>
      </View>
    </Surface>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  heading: { alignItems: 'center' },
  centred: { textAlign: 'center' }
})
