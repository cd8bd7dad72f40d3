import { useLocalize } from '../../../base/contexts/useLocalize'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import { numberWithCommas } from '../../../base/formats/numbers'
import type { TextId } from '../../../base/texts/Texts'
import { type GlyphName, IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { ColumnsLayout } from '../../../kit/layout/ColumnsLayout'
import type { FeaturedAgentSlot } from '../../../stores/featured-agent/FeaturedAgentSlot'
import { FeaturedAgentTabKeys } from '../../../stores/featured-agent/keys'
import { ProjectInsight } from './ProjectInsight'

interface SlotProps {
  slotData: FeaturedAgentSlot
  tabKey: string
}

type Figure = [figure: number | null | undefined, icon: GlyphName, textOf: (figure: number) => TextId]

/** How many agents, listings and searches there are in the slot's project or place. */
export function ProjectInsightsSection({ slotData, tabKey }: SlotProps) {
  const { formatMessage } = useLocalize()
  const { noOfActiveAgents, noOfActiveListings, noOfSearches } = slotData
  const { Training, Listings, Magnify } = IconDorvelle.icons
  const figures: Figure[] = [
    [
      tabKey === FeaturedAgentTabKeys.Mrt ? undefined : noOfActiveAgents,
      Training,
      figure => localeSingularOrMultiple('featured_agent.booking.insight_active_agents', figure)
    ],
    [
      noOfActiveListings,
      Listings,
      figure => localeSingularOrMultiple('featured_agent.booking.insight_active_listings', figure)
    ],
    [noOfSearches, Magnify, () => 'featured_agent.booking.insight_total_searched']
  ]
  return (
    <ColumnsLayout numColumns={2}>
      {figures.flatMap(([figure, icon, textOf]) =>
        figure === null || figure === undefined ? (
          []
        ) : (
          <ProjectInsight
            key={icon}
            icon={icon}
            title={numberWithCommas(figure)}
            description={formatMessage({ id: textOf(figure) })}
          />
        )
      )}
    </ColumnsLayout>
  )
}
