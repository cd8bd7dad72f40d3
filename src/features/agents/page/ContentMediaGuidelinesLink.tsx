import { InfoCircleTooltipOutline } from '@vimble/icons/InfoCircleTooltipOutline'
import { Icon, Text, useVimble } from '@vimble/packages/agent-profile'
import { Pressable, StyleSheet } from 'react-native'
import { Screen } from '../navigation/Screen'
import { useAgentsNavigation } from '../navigation/useAgentsNavigation'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'

export function ContentMediaGuidelinesLink() {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const navigation = useAgentsNavigation()
  const title = t('content_media_guidelines_title')
  return (
    <Pressable
      role="link"
      testID="content-media-guidelines-link"
      style={[styles.row, { padding: spacing('x4'), paddingTop: 0, gap: spacing('x2') }]}
      onPress={() => navigation.push(Screen.ContentMediaGuidelines, { title })}
    >
      <Icon icon={InfoCircleTooltipOutline} width={16} height={16} color="icon/neutral/primary" />
      <Text typography="caption/xs" color="text/active/secondary" underline>
        {title}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } })
