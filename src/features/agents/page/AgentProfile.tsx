import { ResultLoader } from '@core/result-screens/ResultLoader'
import { KeyboardScrollView } from '@platform/input/KeyboardScrollView'
import { BelowFold } from '@vimble/foundation/BelowFold'
import { SharerightOutline } from '@vimble/icons/SharerightOutline'
import { Surface } from '@vimble/packages/agent-profile'
import { useAtomValue, useSetAtom } from 'jotai'
import { useEffect, useRef } from 'react'
import { Platform, type ScrollView, StyleSheet, type View } from 'react-native'
import { AboutDetails } from '../about/AboutDetails'
import { OperatesInDetails } from '../areas/OperatesInDetails'
import { AwardsDetails } from '../career/AwardsDetails'
import { SkillsDetails } from '../career/SkillsDetails'
import { SpecialisationsDetails } from '../career/SpecialisationsDetails'
import { TransactionDetails } from '../career/TransactionDetails'
import { CoverMediaSection } from '../cover/display/CoverMediaSection'
import { EventDetails } from '../events/EventDetails'
import { ProfileHeader } from '../frame/ProfileHeader'
import { scrollToSection } from '../frame/scrollToSection'
import { ActiveListingsDetails } from '../listings/ActiveListingsDetails'
import { HighlightedListingsDetails } from '../listings/HighlightedListingsDetails'
import { LeavingConfirmation } from '../parts/LeavingConfirmation'
import { FeaturedReviewSection } from '../person/FeaturedReviewSection'
import { Feedback } from '../person/Feedback'
import { ProfileDetails } from '../person/ProfileDetails'
import { SellWithMe } from '../pitch/SellWithMe'
import { PostsDetails } from '../posts/PostsDetails'
import { agentIdAtom } from '../state/hostAtoms'
import { agentProfileAtom, agentProfileResultAtom, loadActionAtom, packageTypeAtom } from '../state/profileAtoms'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { PackUpgrade } from '../upgrade/PackUpgrade'
import { useProfileEvents } from '../useProfileEvents'
import { AgentProfileRefreshControl } from './AgentProfileRefreshControl'
import { ContentMediaGuidelinesLink } from './ContentMediaGuidelinesLink'
import { hasDraftAtom } from './hasDraftAtom'
import { RefreshFailure } from './RefreshFailure'
import { useShareProfile } from './useShareProfile'

/** The agent's public profile as buyers see it, with buttons for editing each section. */
export function AgentProfile() {
  const t = useAgentsTranslation()
  const share = useShareProfile()
  const load = useSetAtom(loadActionAtom)
  const isShort = useAtomValue(agentProfileAtom)?.shouldShowUpgradeSection === true
  const scrollView = useRef<ScrollView>(null)
  const transactions = useRef<View>(null)
  const posts = useRef<View>(null)
  const listings = useRef<View>(null)
  useLandingEvent()

  const about = <AboutDetails transactionDetailsRef={transactions} scrollViewRef={scrollView} />
  return (
    <Surface backgroundColor="fill/neutral/secondary" style={styles.screen}>
      <ProfileHeader
        title={t('profile')}
        rightIcon={SharerightOutline}
        rightIconLabel={t('share_profile')}
        rightIconPress={share}
      />
      <KeyboardScrollView
        ref={scrollView}
        testID="agent-profile"
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        // Browsers have their own way to reload a page.
        refreshControl={Platform.OS === 'web' ? undefined : <AgentProfileRefreshControl />}
        style={styles.screen}
        contentContainerStyle={styles.content}
      >
        <ResultLoader atom={agentProfileResultAtom} onRetry={load}>
          <CoverMediaSection />
          <ProfileDetails />
          {isShort ? <PackUpgrade /> : <FeaturedReviewSection />}
          <BelowFold>
            {isShort ? (
              <>
                {about}
                <AwardsDetails />
              </>
            ) : (
              <>
                {about}
                <SellWithMe />
                <HighlightedListingsDetails
                  onViewAllListingPress={() => scrollToSection(scrollView.current, listings.current)}
                />
                <SpecialisationsDetails />
                <SkillsDetails />
                <AwardsDetails />
                <TransactionDetails ref={transactions} />
                <OperatesInDetails />
                <ActiveListingsDetails ref={listings} />
                <PostsDetails ref={posts} onNewPost={() => scrollToSection(scrollView.current, posts.current)} />
                <EventDetails />
                <ContentMediaGuidelinesLink />
                <Feedback />
              </>
            )}
          </BelowFold>
        </ResultLoader>
      </KeyboardScrollView>
      <RefreshFailure />
      <LeavingConfirmation isNeeded={useAtomValue(hasDraftAtom)} description={t('profile_leave_description')} />
    </Surface>
  )
}

/** Tracks the visit when the profile opens, and again once the agent's subscription package is known. */
function useLandingEvent() {
  const report = useProfileEvents()
  const agentId = useAtomValue(agentIdAtom)
  const packageType = useAtomValue(packageTypeAtom)
  // biome-ignore lint/correctness/useExhaustiveDependencies: `report` adds the agent and the package to the event
  useEffect(() => {
    report('landing')
  }, [report, agentId, packageType])
}

const styles = StyleSheet.create({ screen: { flex: 1 }, content: { flexGrow: 1 } })
