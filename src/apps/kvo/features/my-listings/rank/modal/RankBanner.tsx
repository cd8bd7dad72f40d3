import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { LinearGradient } from 'expo-linear-gradient'
import { View } from 'react-native'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { RankBronze } from '../../../../kit/images/RankBronze'
import { RankSilver } from '../../../../kit/images/RankSilver'
import { RibbonLeft } from '../../../../kit/images/RibbonLeft'
import { RibbonRight } from '../../../../kit/images/RibbonRight'
import { useTheme } from '../../../../kit/theme'
import { Colors } from '../../../../kit/theme/Colors'
import { fontMap, RANK_MAX } from '../constants'

interface RankBannerProps {
  rank: number
  /** The project, estate or district in which the listing is ranked. */
  district: string
  /** Formatted date of the last update. */
  rankUpdatedAt: string
}

const colours = [Colors.teal, Colors.java] as const
// Gradient at an angle of 139.79 degrees, from the upper left.
const start = { x: 0.18, y: 0.12 }
const end = { x: 0.82, y: 0.88 }

/** A badge with the listing's rank, above a ribbon with its project or district. */
export function RankBanner({ rank, district, rankUpdatedAt }: RankBannerProps) {
  const { rankBanner: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const isSilver = rank <= RANK_MAX
  const Badge = isSilver ? RankSilver : RankBronze
  const fontSize = fontMap[String(rank).length]
  return (
    <View style={styles.container}>
      <View style={styles.medal}>
        <View style={styles.badge}>
          <Badge />
        </View>
        <Text
          {...injectViewId('listing-rank-on-popup')}
          typography="title/s"
          style={[
            isSilver ? styles.silver : styles.bronze,
            fontSize ? { fontSize, lineHeight: fontSize * 1.2 } : undefined
          ]}
        >
          {rank}
        </Text>
      </View>
      <View style={styles.ribbon}>
        <RibbonLeft style={styles.leftEnd} />
        <LinearGradient colors={colours} start={start} end={end} style={styles.band}>
          <Text
            {...injectViewId('property-name-in-ribbon')}
            typography="label/s"
            numberOfLines={2}
            style={styles.district}
          >
            {district}
          </Text>
        </LinearGradient>
        <RibbonRight style={styles.rightEnd} />
      </View>
      <Text {...injectViewId('rank-till-date-info')} typography="body/xs" color="text/active/secondary">
        {formatMessage({ id: 'listing-rank-modal-rank-banner-updated' }, { rankUpdatedAt })}
      </Text>
    </View>
  )
}
