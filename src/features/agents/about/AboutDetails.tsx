import { useVimble } from '@vimble/packages/agent-profile'
import { useAtomValue } from 'jotai'
import type { RefObject } from 'react'
import type { ScrollView, View } from 'react-native'
import { PageSection } from '../frame/PageSection'
import { scrollToSection } from '../frame/scrollToSection'
import { Screen } from '../navigation/Screen'
import { useAgentsNavigation } from '../navigation/useAgentsNavigation'
import { openRatingsAtom } from '../state/hostAtoms'
import { agentProfileAtom, packageTypeAtom } from '../state/profileAtoms'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { useProfileEvents } from '../useProfileEvents'
import { AboutAttributes } from './AboutAttributes'
import { AboutDescription } from './AboutDescription'
import { aboutDetailsAtom } from './aboutDetailsAtom'
import { EditType } from './EditType'
import { SocialLinkList } from './links/SocialLinkList'

export interface AboutDetailsProps {
  /** Section to scroll to when the number of transactions is pressed. */
  transactionDetailsRef: RefObject<View | null>
  scrollViewRef: RefObject<ScrollView | null>
}

/** Section with facts about the agent, their description and their links. */
export function AboutDetails({ transactionDetailsRef, scrollViewRef }: AboutDetailsProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const report = useProfileEvents()
  const navigation = useAgentsNavigation()
  const openRatings = useAtomValue(openRatingsAtom)
  const { firstName, socialProfile } = useAtomValue(aboutDetailsAtom)
  const hasFactsOnly = useAtomValue(packageTypeAtom) === 'BRONZE'
  // If the profile shows the upgrade offer, it has no transactions section to scroll to.
  const isShort = useAtomValue(agentProfileAtom)?.shouldShowUpgradeSection === true

  const navigateToEditDetailsScreen = (editType: EditType) => {
    report('click_update_about_me')
    navigation.navigate(Screen.EditAboutDetails, { editType })
  }

  const scrollToTransactionDetails = () =>
    scrollToSection(scrollViewRef.current, transactionDetailsRef.current, spacing('x4'))

  return (
    <PageSection
      title={t('about_details_section_title', { firstName })}
      editBtnProps={hasFactsOnly ? undefined : { onPress: () => navigateToEditDetailsScreen(EditType.AllInfo) }}
    >
      <AboutAttributes
        scrollToTransactionDetails={isShort ? undefined : scrollToTransactionDetails}
        navigateToRatingsAndReviews={openRatings ?? undefined}
        navigateToEditLanguages={() => navigation.navigate(Screen.EditAboutDetails, { editType: EditType.Language })}
      />
      {!hasFactsOnly && (
        <>
          <AboutDescription navigateToEditDetailsScreen={navigateToEditDetailsScreen} />
          <SocialLinkList socialProfiles={socialProfile} navigateToEditDetailsScreen={navigateToEditDetailsScreen} />
        </>
      )}
    </PageSection>
  )
}
