import type { ListingCard as ListingRecord, RoomCounts } from '@core/agent-profile/ListingCard'
import { BathOutline } from '@vimble/icons/BathOutline'
import { BedOutline } from '@vimble/icons/BedOutline'
import { Text, useVimble } from '@vimble/packages/agent-profile'
import { StyleSheet, View } from 'react-native'
import { BaseCard, type BaseCardProps } from '../../parts/BaseCard'
import { Skeleton } from '../../parts/Skeleton'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'

/** A listing, or the placeholder for one that is still loading. */
export type CardRecord = Partial<ListingRecord> & { isLoading?: boolean }

interface ListingCardProps extends Omit<BaseCardProps, 'image' | 'imageAlt'> {
  data: CardRecord
}

/** Shows the number of bedrooms and bathrooms. A studio has no bedrooms to show. */
export function Rooms({ sizes }: { sizes?: Partial<RoomCounts> }) {
  const t = useAgentsTranslation()
  const [beds, baths] = [sizes?.bedrooms?.value ?? 0, sizes?.bathrooms?.value ?? 0]
  return (
    <>
      {beds > 0 && (
        <BaseCard.IconWithText
          testID="listing-beds"
          icon={BedOutline}
          text={String(beds)}
          label={t('listing_beds', { count: beds })}
        />
      )}
      {baths > 0 && (
        <BaseCard.IconWithText
          testID="listing-baths"
          icon={BathOutline}
          text={String(baths)}
          label={t('listing_baths', { count: baths })}
        />
      )}
    </>
  )
}

export function ListingCard({ data, children, ...rest }: ListingCardProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const { isLoading, name = '', fullAddress, price, sizes, typeText, media } = data
  return (
    <BaseCard {...rest} image={media?.cover?.V550} imageAlt={t('listing_image', { name })}>
      <BaseCard.Body>
        <BaseCard.Title
          isLoading={isLoading}
          testID="listing-title"
          style={isLoading && { marginBottom: spacing('x1') }}
        >
          {name}
        </BaseCard.Title>
        <BaseCard.Description isLoading={isLoading} testID="listing-address">
          {fullAddress}
        </BaseCard.Description>
        <View testID="listing-details" style={{ gap: spacing('x1'), marginTop: spacing('x1') }}>
          {isLoading ? (
            <Skeleton width={100} height={20} />
          ) : (
            <Text testID="listing-price" typography="caption/m" numberOfLines={1}>
              {price?.pretty}
            </Text>
          )}
          {isLoading ? (
            <Skeleton width={137} height={20} />
          ) : (
            <View testID="listing-amenities" style={[styles.row, { gap: spacing('x3') }]}>
              <Rooms sizes={sizes} />
            </View>
          )}
        </View>
        {isLoading ? (
          <Skeleton width={80} height={20} style={styles.bottom} />
        ) : (
          !!typeText && (
            <BaseCard.Badge testID="listing-property-type" style={styles.bottom}>
              {typeText}
            </BaseCard.Badge>
          )
        )}
        {children}
      </BaseCard.Body>
    </BaseCard>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, bottom: { marginTop: 'auto' } })
