import type { StyleProp, ViewStyle } from 'react-native'
import {
  DASHBOARD_CLICK_ACTIVE_LISTING,
  DASHBOARD_CLICK_BOOSTED_LISTING,
  DASHBOARD_CLICK_DRAFT_LISTING,
  DASHBOARD_CLICK_PAST_LISTING,
  DASHBOARD_CLICK_SPOTLIGHT_LISTING
} from '../../../base/analytics/eventNames'
import { numberWithCommas } from '../../../base/formats/numbers'
import { canOpenLink, openCTA } from '../../../kit/links/openCTA'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { useWidgetAnalytics } from './useWidgetAnalytics'

export interface CountItem {
  id?: string | null
  name: string
  value?: number | null
  cta?: string | null
  title?: string | null
}

/** Pairs of a text in the link's URL and the analytics event to send. The first match counts. */
const events = [
  ['status_code=DRAFT', DASHBOARD_CLICK_DRAFT_LISTING],
  ['status_code=COMP,DEL,EXP', DASHBOARD_CLICK_PAST_LISTING],
  ['status_code=ACT', DASHBOARD_CLICK_ACTIVE_LISTING],
  ['products=isBoosted', DASHBOARD_CLICK_BOOSTED_LISTING],
  ['products=isRankedSpotlight', DASHBOARD_CLICK_SPOTLIGHT_LISTING]
] as const

/** Row with the number of listings of one kind. Pressing the row opens these listings. */
export function ItemList({ styles, id, name, value, cta, title }: CountItem & { styles?: StyleProp<ViewStyle> }) {
  const { homeWidget: themeStyles } = useTheme()
  const send = useWidgetAnalytics()
  const canOpen = !!value && canOpenLink(cta)
  const open = () => {
    const event = events.find(([part]) => cta?.includes(part))?.[1]
    if (event) send(event, { Widget: 'Listings' })
    openCTA(cta ?? undefined, title ?? undefined)
  }
  return (
    <Touchable
      id={id || name.replaceAll(' ', '')}
      disabled={!canOpen}
      onPress={canOpen ? open : undefined}
      style={[themeStyles.count, styles]}
    >
      <Text type={Text.types.H1}>{numberWithCommas(value ?? 0)}</Text>
      <Text type={Text.types.BodyRegular2} style={value ? themeStyles.title : themeStyles.disabledValue}>
        {name}
      </Text>
    </Touchable>
  )
}
