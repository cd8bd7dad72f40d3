import { type LayoutChangeEvent, View } from 'react-native'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { formatDate } from '../../../../base/formats/formatDate'
import type { TextId } from '../../../../base/texts/Texts'
import { QualityBadge } from '../../../../kit/listing/QualityBadge'
import { useTheme } from '../../../../kit/theme'
import type { Listing } from '../../../../stores/listings/Listing'
import { convertRepostUnitTime } from '../convertRepostUnitTime'
import { InfoItem } from './InfoItem'

interface InfoBlockProps {
  id?: string
  item: Pick<Listing, 'id' | 'qualityScore'>
  isCardInfoTwoRowsUIShown: boolean
  /** Unix time in seconds, like `expiryDate` and `lastPostedDate`. */
  createdDate?: number
  expiryDate?: number
  lastPostedDate?: number
  isListingPast: boolean
  /** Whether the listing is also on Sembrio. */
  isSboCrossListed?: boolean
  handleCrossListedLayout?: (event: LayoutChangeEvent) => void
}

/** Facts about a listing, such as its quality score, its ID and the date of its creation. */
export function InfoBlock({
  id,
  item,
  isCardInfoTwoRowsUIShown,
  createdDate,
  expiryDate,
  lastPostedDate,
  isListingPast,
  isSboCrossListed = false,
  handleCrossListedLayout
}: InfoBlockProps) {
  const { listingCardExpanded: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const style = !isCardInfoTwoRowsUIShown && styles.singleLine
  const row = (name: string, title: TextId, description: string) => (
    <InfoItem
      id={id && `${id}-expanded-bottom-info-${name}`}
      title={formatMessage({ id: title })}
      description={description}
      style={style}
    />
  )
  const isRepostShown = isCardInfoTwoRowsUIShown && lastPostedDate && !isListingPast
  return (
    <View style={styles.infos}>
      <InfoItem
        id={id && `${id}-expanded-bottom-info-quality-score`}
        title={formatMessage({ id: 'listings.quality_score' })}
        renderDescription={() => <QualityBadge quality={item.qualityScore} />}
        style={style}
      />
      {row('listing-id', 'listings.id', String(item.id))}
      {createdDate ? row('created', 'listings.created', formatDate(createdDate * 1000)) : null}
      {expiryDate ? row('expiry', 'listings.expiry_on', formatDate(expiryDate * 1000)) : null}
      {isRepostShown
        ? row('last-reposted', 'listings.last_reposted', convertRepostUnitTime(lastPostedDate, formatMessage))
        : null}
      {isSboCrossListed ? (
        <InfoItem
          id={id && `${id}-expanded-bottom-info-cross-listed`}
          title={formatMessage({ id: 'listings.cross_listed_on' })}
          description={formatMessage({ id: 'listings.cross_listed_value' })}
          style={style}
          onLayout={handleCrossListedLayout}
        />
      ) : null}
    </View>
  )
}
