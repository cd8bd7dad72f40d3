import { useAtomValue } from 'jotai'
import { PageSection } from '../frame/PageSection'
import { hasScreen } from '../navigation/lazyScreens'
import { Screen } from '../navigation/Screen'
import { useAgentsNavigation } from '../navigation/useAgentsNavigation'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { AwardItem } from './AwardItem'
import { agentAwardsAtom } from './awardsAtom'

const maxShown = 3

export function AwardsDetails() {
  const t = useAgentsTranslation()
  const navigation = useAgentsNavigation()
  const awards = useAtomValue(agentAwardsAtom) ?? []
  if (awards.length === 0) return null
  const hasMore = awards.length > maxShown && hasScreen(Screen.Awards)
  return (
    <PageSection
      title={t('award_details_section_title')}
      testID="awards-details"
      showDivider
      secondaryButton={
        hasMore
          ? {
              size: 'small',
              label: t('view_n_more', { n: awards.length - maxShown }),
              onPress: () => navigation.navigate(Screen.Awards)
            }
          : undefined
      }
    >
      {awards.slice(0, maxShown).map(({ id, title, date, description, issuedBy }) => (
        <AwardItem key={id} title={title} date={date} description={description} issuedBy={issuedBy} />
      ))}
    </PageSection>
  )
}
