import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { RANK_MODERATE_MAX, RANK_MODERATE_MIN, RANK_TOP } from '../../../base/constants/listings'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { numberWithCommas } from '../../../base/formats/numbers'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { useTheme } from '../../../kit/theme'
import type { Rank } from '../../../stores/listings/ListingState'
import { useStore } from '../../../stores/StoreProvider'

interface RankPromptTextProps {
  rankObject?: Partial<Rank>
  /** Whether this is the priority listing of a featured-agent slot. */
  isFaPriorityListing?: boolean
}

/** One-line text with a listing's rank among similar listings. */
export const RankPromptText = observer(({ rankObject = {}, isFaPriorityListing = false }: RankPromptTextProps) => {
  const { rankVisibilityPrompt: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const { features } = useStore()
  const typography = features.data['lmv2-listing-expected-rank-v2'] === true ? 'body/xs' : 'label/s'
  const { rank = Number.POSITIVE_INFINITY, total } = rankObject
  const isModerate = rank >= RANK_MODERATE_MIN && rank <= RANK_MODERATE_MAX
  const colorStyle = rank === RANK_TOP ? styles.top : isModerate ? styles.moderate : styles.low

  if (isFaPriorityListing) {
    return (
      <>
        <Text {...injectViewId('listing-rank')} typography={typography} style={styles.top}>
          {formatMessage({ id: 'rank-visibility-prompt-ranking-fa-count-text' })}
        </Text>
        <Text typography={typography} color="text/active/secondary">
          {formatMessage({ id: 'rank-visibility-prompt-ranking-fa-text' })}
        </Text>
      </>
    )
  }
  return (
    <>
      <Text {...injectViewId('listing-rank')} typography={typography} style={colorStyle}>
        {formatMessage(
          { id: 'rank-visibility-prompt-ranking-text' },
          { rank: Number.isFinite(rank) ? numberWithCommas(rank) : '–' }
        )}
      </Text>
      {total ? (
        <Text {...injectViewId('total-rank')} typography={typography} color="text/active/secondary">
          {formatMessage({ id: 'rank-visibility-prompt-total-text' }, { total: numberWithCommas(total) })}
        </Text>
      ) : null}
      {rank !== RANK_TOP && (
        <IconDorvelle {...injectViewId('listing-rank-cta')} name={IconDorvelle.icons.ArrowRight} style={styles.arrow} />
      )}
    </>
  )
})
