import type { ComponentProps } from 'react'
import type { FormatMessage } from '../../../base/contexts/useLocalize'
import type { MediaCard } from '../../../kit/card/MediaCard'
import { mediaCardMap, mediaCardZephraContent } from '../../../kit/images/media'
import type { UpsellContent } from '../../../stores/ad-products/upsellContent'
import { MediaCardContentChild } from './MediaCardContentChild'
import { madiaMap, mediaZephra } from './videos'

export interface MediaTab {
  label?: string
  content: ComponentProps<typeof MediaCard>
}

interface MediaContentOptions {
  isPromoted: boolean
  subtitle?: string
  zephraRegularSubtitle?: string
  data: UpsellContent & { creditPrice: number }
  formatMessage: FormatMessage
}

/** Buyers hardly ever scroll further down than this rank. */
const FAR_DOWN = 20

/** Returns two tabs: the listing with the offered product, and without it. */
export function MediaContent(options: MediaContentOptions): MediaTab[] {
  const { isPromoted, subtitle, data, formatMessage } = options
  const { value, multiplierType } = isPromoted ? data.promotedMultiplier : data.zephraMultiplier
  const { listingRanking: rank } = data
  const zephraTitle =
    rank > FAR_DOWN ? formatMessage({ id: 'upsell.zephra.regular.content.title' }, { rank }) : undefined
  return [
    {
      label: formatMessage({ id: isPromoted ? 'promote_listing.promote' : 'adproduct.zephra.name' }),
      content: {
        type: 'video',
        source: isPromoted ? madiaMap : mediaZephra,
        title:
          value > 0
            ? formatMessage({ id: 'upsell.content.title' }, { mutiple: value, type: multiplierType })
            : undefined,
        subtitle,
        children: <MediaCardContentChild index={1} credit={data.creditPrice} isPromoted={isPromoted} />
      }
    },
    {
      label: formatMessage({ id: 'regular' }),
      content: {
        type: 'image',
        source: isPromoted ? mediaCardMap : mediaCardZephraContent,
        title: isPromoted ? formatMessage({ id: 'upsell.promote.regular.content.title' }) : zephraTitle,
        subtitle: isPromoted ? subtitle : options.zephraRegularSubtitle,
        children: <MediaCardContentChild index={2} isPromoted={isPromoted} />
      }
    }
  ]
}
