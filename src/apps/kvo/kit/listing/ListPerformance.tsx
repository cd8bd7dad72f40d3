/*
 * Chooses between three outcomes. Without `showPerf`, it draws a muted row with a text instead of
 * figures. With `showPerf` and a known status, the status selects both the picture and the
 * description of a `SectionRow`. With a missing or unknown status, it draws nothing.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { Image } from '@vimble/packages/kelvaro/Image'
import { View } from 'react-native'
import { PerformanceStatusCodes } from '../../base/constants/performance'
import { useLocalize } from '../../base/contexts/useLocalize'
import { IconDorvelle } from '../icons/IconDorvelle'
import { PERFORMANCE_IMAGE } from '../images/performance'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { SectionRow, type SectionRowProps } from './SectionRow'

type Status = (typeof PerformanceStatusCodes)[keyof typeof PerformanceStatusCodes]

/**
 * `satisfies` makes the type check fail if a status has no text. `isKnown` also uses these keys as
 * its list of valid statuses.
 */
export const DESCTIPTION_MESSAGE_ID = {
  [PerformanceStatusCodes.Leader]: 'listings.leader_performance',
  [PerformanceStatusCodes.NearLeader]: 'listings.almost_leader_performance',
  [PerformanceStatusCodes.Average]: 'listings.average_performance',
  [PerformanceStatusCodes.BelowAverage]: 'listings.below_average_performance'
} as const satisfies Record<Status, string>

/**
 * Checks own keys only, so an inherited name such as `toString` doesn't count as a status. The
 * type guard then allows the lookups by status below.
 */
const isKnown = (status: string | null | undefined): status is Status =>
  !!status && Object.hasOwn(DESCTIPTION_MESSAGE_ID, status)

interface ListPerformanceProps extends Pick<SectionRowProps, 'id' | 'onPress' | 'rightArrow'> {
  /** Performance data that compares the listing's views with those of neighbouring listings. */
  fact?: { views?: { status?: string | null } | null } | null
  /** Explains why there are no figures. */
  message?: string
  showPerf?: boolean
  /**
   * Only an explicit `false` selects the text for inactive listings. If this is left out,
   * `message` is shown.
   */
  isActive?: boolean
}

/** Shows how a listing performs, or why its performance is unknown. */
export function ListPerformance({ id, fact, message, showPerf, isActive, rightArrow, onPress }: ListPerformanceProps) {
  const { sectionRow: styles } = useTheme()
  const { formatMessage } = useLocalize()
  if (!showPerf) {
    // `rightArrow` only changes the layout here: this branch draws no arrow and ignores `onPress`.
    const isWide = !rightArrow
    return (
      <>
        <View style={styles.separator} />
        <View
          {...injectViewId(id && `${id}-disabled-container`)}
          style={[styles.container, !isWide && styles.besideArrow]}
        >
          <IconDorvelle name={IconDorvelle.icons.InsightsDisabled} style={styles.disabledIcon} />
          <Text type={Text.types.SectionLabel} style={[styles.textContainer, !isWide && styles.textBesideArrow]}>
            {isActive === false ? formatMessage({ id: 'performance.tab.disabled' }) : (message ?? '')}
          </Text>
        </View>
      </>
    )
  }
  const status = fact?.views?.status
  // Covers a missing `fact`, missing views and a null status as well as an unfamiliar one.
  if (!isKnown(status)) return null
  return (
    <SectionRow
      id={id}
      title={formatMessage({ id: 'listings.your_listing_performance' })}
      renderLeftContent={() => <Image source={PERFORMANCE_IMAGE[status]} contentFit="contain" style={styles.image} />}
      descriptionMessageId={DESCTIPTION_MESSAGE_ID[status]}
      rightArrow={rightArrow}
      onPress={onPress}
    />
  )
}
