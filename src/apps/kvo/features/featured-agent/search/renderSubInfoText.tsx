import { injectViewId } from '@platform/react/injectViewId'
import { StyleSheet, View } from 'react-native'
import type { Localize } from '../../../base/contexts/useLocalize'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import { numberWithCommas } from '../../../base/formats/numbers'
import { type GlyphName, IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Text } from '../../../kit/text/Text'
import { Colors } from '../../../kit/theme'
import { getExtendEndDateFormatted } from '../../../stores/featured-agent/bookings'
import type { FeaturedAgentSlot } from '../../../stores/featured-agent/FeaturedAgentSlot'
import { NewLaunchesKey } from '../../../stores/featured-agent/keys'
import { MAP_FA_TYPE_TO_DESCRIPTION_ID } from './constants'

export interface SubInfo {
  data: FeaturedAgentSlot
  /** Key of the section that contains the slot: a tab's key or, for new developments, a `NewLaunchesKey`. */
  tabKey: string
  /** Set if the slot is for a type of home, such as luxury homes. */
  typeId?: string
  /** Adds the end date of the agent's booking. */
  withExtensionInfo?: boolean
  isAgentsHidden?: boolean
}

const newLaunches: readonly string[] = Object.values(NewLaunchesKey)

function Line({ id, icon, text }: { id: string; icon: GlyphName; text: string | false | undefined }) {
  if (!text) return null
  return (
    <View style={styles.line}>
      <IconDorvelle name={icon} style={styles.icon} />
      <Text id={id} type={Text.types.Caption} style={styles.text}>
        {text}
      </Text>
    </View>
  )
}

/** Renders the details below a slot's name. */
export function renderSubInfoText(
  { data, tabKey, typeId, withExtensionInfo = false, isAgentsHidden = false }: SubInfo,
  { formatMessage, locale }: Localize
) {
  if (typeId) {
    const id = MAP_FA_TYPE_TO_DESCRIPTION_ID[typeId]
    return (
      <Text id="sub-info-text" type={Text.types.Caption}>
        {id ? formatMessage({ id }) : 'N/A'}
      </Text>
    )
  }
  if (newLaunches.includes(tabKey) && !withExtensionInfo) {
    const { completionYear } = data
    return completionYear ? (
      <Text id="completion-year-text" type={Text.types.Caption}>
        {formatMessage({ id: 'featured_agent.completion_year' }, { year: completionYear })}
      </Text>
    ) : null
  }
  const count = (key: 'featured_agent.active_agents' | 'featured_agent.active_listings', figure?: number | null) =>
    typeof figure === 'number'
      ? formatMessage({ id: localeSingularOrMultiple(key, figure) }, { amount: numberWithCommas(figure) })
      : undefined
  const end = withExtensionInfo && getExtendEndDateFormatted(data, locale)
  return (
    <View {...injectViewId('sub-info')}>
      {!isAgentsHidden && (
        <Line
          id="active-agents-text"
          icon={IconDorvelle.icons.KvoAgent}
          text={
            withExtensionInfo
              ? formatMessage({ id: 'featured_agent.extension_available' })
              : count('featured_agent.active_agents', data.noOfActiveAgents)
          }
        />
      )}
      <Line
        id="active-listings-text"
        icon={IconDorvelle.icons.KvoList}
        text={
          withExtensionInfo
            ? end && formatMessage({ id: 'featured_agent.card.until' }, { date: end })
            : count('featured_agent.active_listings', data.noOfActiveListings)
        }
      />
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  icon: { fontSize: 14, color: Colors.gray },
  text: { flexShrink: 1 }
})
