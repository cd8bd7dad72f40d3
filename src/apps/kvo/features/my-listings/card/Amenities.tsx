import { injectViewId } from '@platform/react/injectViewId'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { AmenitiesType } from './AmenitiesType'
import { CustomDot } from './Dot'

interface AmenitiesProps {
  id?: string
  amenityType: AmenitiesType
  /** 0 bedrooms mean a studio, -1 means a room for rent. */
  count?: number | null
  showDotLeft?: boolean
}

/** Shows the number of bedrooms or bathrooms. */
export function Amenities({ id, amenityType, count, showDotLeft = true }: AmenitiesProps) {
  const { color } = useVimble()
  const { formatMessage } = useLocalize()
  if (count === undefined || count === null) return null
  const { Bathroom, Bedrooms } = IconDorvelle.icons
  const isBathroom = amenityType === AmenitiesType.Bathroom
  const kind = isBathroom ? 'listings.bathrooms' : 'listings.bedrooms'
  return (
    <>
      {showDotLeft && <CustomDot />}
      {count > 0 ? (
        <Text
          {...injectViewId(id)}
          accessibilityLabel={`${formatMessage({ id: kind })}: ${count}`}
          typography="body/xs"
          color="text/active/primary"
        >
          {`${count} `}
          <IconDorvelle
            name={isBathroom ? Bathroom : Bedrooms}
            color={color('text/active/primary')}
            style={{ fontSize: 14 }}
          />
        </Text>
      ) : (
        <Text {...injectViewId(id)} typography="body/xs" color="text/active/primary">
          {formatMessage({ id: count === 0 ? 'listings.studio' : 'listings.room' })}
        </Text>
      )}
    </>
  )
}
