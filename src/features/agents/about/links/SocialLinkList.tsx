import type { SocialProfile } from '@core/agent-profile/AgentProfile'
import { useVimble } from '@vimble/packages/agent-profile'
import { View } from 'react-native'
import { Screen } from '../../navigation/Screen'
import { useAgentsNavigation } from '../../navigation/useAgentsNavigation'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { useProfileEvents } from '../../useProfileEvents'
import { AddButton } from '../AddButton'
import { EditType } from '../EditType'
import { getSocialLinks } from './getSocialLinks'
import { SocialMediaLinks } from './SocialMediaLinks'

interface SocialLinkListProps {
  /** Missing if the agent's subscription package doesn't include links. */
  socialProfiles: SocialProfile | null | undefined
  navigateToEditDetailsScreen: (editType: EditType) => void
}

/** The agent's links, or a button to add some. */
export function SocialLinkList({ socialProfiles, navigateToEditDetailsScreen }: SocialLinkListProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const report = useProfileEvents()
  const navigation = useAgentsNavigation()
  const links = getSocialLinks(socialProfiles)
  if (links?.length) {
    return (
      <View testID="about-social-links">
        <SocialMediaLinks
          links={links}
          onPress={({ id }) => report('click_profile_social_media', { socialMedia: id })}
        />
      </View>
    )
  }
  return (
    <AddButton
      testID="about-add-social-links"
      label={t('social_links')}
      isLocked={!links}
      onPress={() =>
        links
          ? navigateToEditDetailsScreen(EditType.SocialLinks)
          : navigation.navigate(Screen.PackUpgrade, { feature: 'Social Links' })
      }
      style={{ marginVertical: spacing('x6') }}
    />
  )
}
