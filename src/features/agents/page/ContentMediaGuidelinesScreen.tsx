import { Surface, Text, useVimble } from '@vimble/packages/agent-profile'
import { ScrollView, StyleSheet, View } from 'react-native'
import { ProfileHeader } from '../frame/ProfileHeader'
import { Screen } from '../navigation/Screen'
import { useScreenParams } from '../navigation/useAgentsNavigation'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'

const rules = ['contacts', 'photos', 'videos', 'documents', 'moderation'] as const

/** Explains which content the profile hides or refuses. */
export function ContentMediaGuidelinesScreen() {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const { title } = useScreenParams(Screen.ContentMediaGuidelines)
  return (
    <Surface backgroundColor="fill/neutral/secondary" style={styles.screen}>
      <ProfileHeader title={title} />
      <ScrollView contentContainerStyle={{ padding: spacing('x4'), gap: spacing('x6') }}>
        {rules.map(rule => (
          <View key={rule} style={{ gap: spacing('x2') }}>
            <Text typography="label/m" role="heading">
              {t(`guidelines_${rule}_title`)}
            </Text>
            <Text typography="body/s">{t(`guidelines_${rule}`)}</Text>
          </View>
        ))}
      </ScrollView>
    </Surface>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
