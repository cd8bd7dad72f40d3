import { useQuarloAccess } from '@feature/quarlo/useQuarloAccess'
import { StyleSheet } from 'react-native'
import { translate } from '../../base/texts/translate'
import { Divider } from '../../kit/Divider'
import type { Insight, InsightName } from '../../kit/Feature'
import { DrawerGroup } from '../../kit/menu/DrawerGroup'
import { OneTimeTooltip } from '../../kit/tooltip/OneTimeTooltip'
import { useUser } from '../../stores/user/useUser'
import { features } from '../features'

const order: InsightName[] = ['marketAnalytics', 'listingReport', 'quarlo']
const declared: { [entry in InsightName]?: Insight } = Object.assign({}, ...features.map(({ insights }) => insights))

/** The insights group of the side menu. Once the menu is open, a tip introduces Quarlo, one of the insights. */
export function InsightsDrawerItem({ isOpen }: { isOpen: boolean }) {
  const { user } = useUser()
  const offered = order.filter(name => user && declared[name]?.isFor(user))
  // Quarlo's own service decides whether the agent has access, so send a request to that service, too.
  const hasQuarlo = useQuarloAccess(offered.includes('quarlo') ? String(user?.id) : undefined)
  const entries = offered.filter(name => name !== 'quarlo' || hasQuarlo)
  if (entries.length === 0) return null
  return (
    <>
      <DrawerGroup title={translate('insights')} iconStart="insights">
        {entries.map(name => {
          const { component: Entry } = declared[name]!
          return <Entry key={name} />
        })}
      </DrawerGroup>
      {isOpen && entries.includes('quarlo') ? (
        <OneTimeTooltip
          name="newQuarloOnboardingTooltip"
          title={translate('quarlo_tip_title')}
          description={translate('quarlo_tip')}
          containerStyle={styles.tip}
        />
      ) : null}
      <Divider style={{ marginVertical: 0 }} />
    </>
  )
}

// In `tip`, `position: 'relative'` keeps the tip from covering the rows below.
const styles = StyleSheet.create({
  tip: { position: 'relative', width: 'auto', marginLeft: 25, marginRight: 16, marginBottom: 16 }
})
