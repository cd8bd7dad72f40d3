import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import {
  FEATURED_AGENT_BOOKING,
  FEATURED_AGENT_GET_NOTIFIED,
  FEATURED_AGENT_MANAGE
} from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../../base/dates/formats'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { getIsSlotActive } from '../../../stores/featured-agent/bookings'
import type { FeaturedAgentSlot } from '../../../stores/featured-agent/FeaturedAgentSlot'
import { FeaturedAgentTabKeys } from '../../../stores/featured-agent/keys'
import { getSlotName } from '../../../stores/featured-agent/slots'
import { useDurations } from '../booking/useDurations'
import { PrimeCreditInfo } from '../parts/PrimeCreditInfo'
import { TransitPill } from '../parts/TransitPill'
import { ListItemImage } from './ListItemImage'
import { renderSubInfoText } from './renderSubInfoText'
import { keysOfSection } from './slotSections'

interface FeaturedAgentCardProps {
  data: FeaturedAgentSlot
  /** Key of the section that contains the slot: a tab's key or, for new developments, a `NewLaunchesKey`. */
  tabKey: string
  /** Whether the agent has booked the slot. The card then shows the end date. */
  isOwn: boolean
  width: number
}

/** Returns the lowest price among the durations that the agent can book. */
function useLowestPrice({ creditCharge }: FeaturedAgentSlot): number | undefined {
  const prices = (useDurations() ?? []).flatMap(({ tabKey }) => creditCharge?.[tabKey] ?? [])
  return prices.length > 0 ? Math.min(...prices) : undefined
}

/** Card of a slot. Opens the screen to book it, manage it or be notified. */
export const FeaturedAgentCard = observer(({ data, tabKey: section, isOwn, width }: FeaturedAgentCardProps) => {
  const navigation = useNavigation<ScreenNavigation>()
  const { colors, featuredAgentCard: themeStyles } = useTheme()
  const localize = useLocalize()
  const { formatMessage, locale } = localize
  const { tabKey, sectionKey } = keysOfSection(section)
  const isBooked = getIsSlotActive(data)
  const isFull = data.noOfAvailableSlots === 0
  const isStation = tabKey === FeaturedAgentTabKeys.Mrt
  const price = useLowestPrice(data)

  const press = () => {
    const slot = { data, tabKey, sectionKey }
    if (isBooked) navigation.navigate(FEATURED_AGENT_MANAGE, slot)
    else if (isFull) navigation.navigate(FEATURED_AGENT_GET_NOTIFIED, slot)
    else navigation.navigate(FEATURED_AGENT_BOOKING, { ...slot, isReserveAction: !!data.slotOpeningDate })
  }
  const opening = formatISODateForCurrentLocale(data.slotOpeningDate, 'DD MMM', locale)
  const states = [
    isBooked && formatMessage({ id: 'featured_agent.card.booked' }),
    isFull && formatMessage({ id: 'featured_agent.card.full' }),
    opening && formatMessage({ id: 'featured_agent.card.opens' }, { date: opening })
  ]
  const state = states.find(Boolean)
  return (
    <Touchable
      id="featured-agent-card"
      role="button"
      style={[themeStyles.container, styles.card, { width }]}
      onPress={press}
    >
      {isStation ? (
        <View style={styles.lines}>
          <TransitPill data={data} />
        </View>
      ) : (
        <ListItemImage data={data} />
      )}
      <View style={styles.texts}>
        <Text id="slot-name" type={Text.types.BodyBold1} numberOfLines={2}>
          {getSlotName(data, formatMessage)}
        </Text>
        {renderSubInfoText(
          {
            data,
            tabKey: section,
            typeId: tabKey === FeaturedAgentTabKeys.Others && !isOwn ? data.objectId : undefined,
            withExtensionInfo: isOwn,
            isAgentsHidden: isOwn ? !data.isExtensible : isStation
          },
          localize
        )}
      </View>
      <View style={styles.footer}>
        {!isBooked && !isFull && price !== undefined && <PrimeCreditInfo credits={price} />}
        {state && (
          <Text
            id="slot-state"
            type={Text.types.Caption}
            style={{ color: isBooked ? colors.success : colors.textSecondary }}
          >
            {state}
          </Text>
        )}
      </View>
    </Touchable>
  )
})

const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  lines: { padding: 12, paddingBottom: 0 },
  texts: { flexGrow: 1, padding: 12, paddingBottom: 4, rowGap: 4 },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    minHeight: 28,
    paddingHorizontal: 12,
    paddingBottom: 12
  }
})
