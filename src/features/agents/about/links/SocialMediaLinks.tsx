import { Icon, useVimble } from '@vimble/packages/agent-profile'
import { IconButton } from '@vimble/packages/agent-profile/Button'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { RedirectionModal } from '../../parts/links/RedirectionModal'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import type { SocialLink } from './getSocialLinks'
import { platformName } from './socialPlatforms'

interface SocialMediaLinksProps {
  links: readonly SocialLink[]
  onPress?: (link: SocialLink) => void
}

/** Buttons that open the agent's social media pages and website. */
export function SocialMediaLinks({ links, onPress }: SocialMediaLinksProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const [url, setUrl] = useState('')
  const [isLeaving, setLeaving] = useState(false)
  return (
    <View style={[styles.row, { columnGap: spacing('x6') }]}>
      {links.map(link => (
        <IconButton
          key={link.key}
          type="tertiary"
          aria-label={platformName(link.key, t)}
          testID={`social-link-${link.key}`}
          onPress={() => {
            onPress?.(link)
            setUrl(link.url)
            setLeaving(true)
          }}
        >
          <Icon icon={link.icon} width={24} height={24} />
        </IconButton>
      ))}
      <RedirectionModal
        title={t('event_redirection_title')}
        text={t('event_redirection_description')}
        buttonText={t('common.cancel')}
        url={url}
        isVisible={isLeaving}
        onClosePress={() => setLeaving(false)}
      />
    </View>
  )
}

// The buttons are wider than their icons. Line up the icons with the text.
const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -8 } })
