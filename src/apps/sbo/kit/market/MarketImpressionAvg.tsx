import { useQuery } from '@apollo/client/react'
import { useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { referenceData } from '../../base/codes/referenceData'
import { translate } from '../../base/texts/translate'
import { Divider } from '../Divider'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'
import { Tooltip } from '../tooltip/Tooltip'
import { MARKET_COMPARISON_QUERY } from './MARKET_COMPARISON_QUERY'

const { productCodes, statusCodes } = referenceData

/**
 * Time of the last request for a listing's comparison, by listing ID. Prevents new requests when scrolling remounts a
 * card.
 */
const requestedAt = new Map<string, number>()
const HOUR = 3600_000

interface MarketImpressionProps {
  listingId: string
  tierCode?: number | null
  statusCode?: number | null
  /** Set in the listing overview, which always reloads the comparison, and shows it in full. */
  overview?: boolean
  /** Whether the list is scrolling. Until it stops, only cached data is shown. */
  isMoving?: boolean
  style?: StyleProp<ViewStyle>
}

/** Shows how far the impressions of a standard listing are below its district's average. */
export function MarketImpressionAvg({ isMoving = false, ...figure }: MarketImpressionProps) {
  // Wait until the list stops scrolling.
  const [mayLoad, setMayLoad] = useState(!isMoving)
  if (!isMoving && !mayLoad) setMayLoad(true)
  // Remount with a new `key`: a running query doesn't refetch when its fetch policy changes.
  return <Figure key={String(mayLoad)} mayLoad={mayLoad} {...figure} />
}

type FigureProps = Omit<MarketImpressionProps, 'isMoving'> & { mayLoad: boolean }

function Figure({ listingId, tierCode, statusCode, overview = false, mayLoad, style }: FigureProps) {
  const [isStale] = useState(() => Date.now() - (requestedAt.get(listingId) ?? 0) > HOUR)
  useEffect(() => {
    if (mayLoad && isStale) requestedAt.set(listingId, Date.now())
  }, [mayLoad, isStale, listingId])
  const { data } = useQuery(MARKET_COMPARISON_QUERY, {
    variables: { id: listingId, duration: '1M' },
    fetchPolicy: overview ? 'network-only' : !mayLoad ? 'cache-only' : isStale ? 'cache-and-network' : 'cache-first',
    skip: statusCode === statusCodes.draft || tierCode !== productCodes.standard
  })
  const { builtUp, land } = data?.marketComparison?.impressions ?? {}
  const comparison = builtUp?.districtPercentage?.text === '0' ? land : builtUp
  const { text, isPositive } = comparison?.districtPercentage ?? {}
  // A listing that has just gone online has no impressions yet.
  if (!text || text === '0' || isPositive !== false || comparison?.self === 0) return null

  const size = overview && styles.large
  return (
    <View style={style}>
      <Tooltip tip={translate('market_impression_tooltip_desc', { impressionPercentage: text })}>
        <Text style={[styles.text, size]}>
          {translate(overview ? 'market_impression_full_title' : 'market_impression_title')}
          <Text style={[styles.percentage, size]}>
            {translate('market_impression_percentage', { impressionPercentage: text })}
          </Text>
        </Text>
      </Tooltip>
      {overview ? <Divider /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  text: { ...Fonts.weight300_14, lineHeight: 20, color: Colors.text },
  percentage: { color: Colors.visibility3rd, textDecorationLine: 'underline' },
  large: { fontSize: 16, lineHeight: 24 }
})
