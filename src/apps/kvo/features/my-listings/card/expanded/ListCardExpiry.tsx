import { injectViewId } from '@platform/react/injectViewId'
import { View } from 'react-native'
import { type GlyphName, IconDorvelle } from '../../../../kit/icons/IconDorvelle'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import { textShouldBeHighlighted } from '../convertRepostUnitTime'

interface ListCardExpiryProps {
  id?: string
  productType: string
  /** Unix time in seconds. */
  time?: number
  icon?: GlyphName
  description: string
  /** "rounded" puts the icon in a coloured circle. */
  iconStyle: 'rounded' | 'normal'
}

/** Shows when an ad product of the listing last ran. */
export function ListCardExpiry({ id, productType, time, icon, description, iconStyle }: ListCardExpiryProps) {
  const { listingCardExpanded: styles } = useTheme()
  const base = id && `${id}-expanded-${productType}`
  const isRounded = iconStyle === 'rounded'
  return (
    <>
      <View style={styles.separator} />
      <View {...injectViewId(base && `${base}-container`)} style={styles.expiry}>
        <View style={[styles.expiryIconPlace, isRounded && styles.rounded]}>
          <IconDorvelle
            {...injectViewId(base && `${base}-icon`)}
            name={icon ?? IconDorvelle.icons.SocialCast}
            style={[styles.expiryIcon, isRounded && styles.roundedIcon]}
          />
        </View>
        <Text
          id={base && `${base}-text`}
          type={Text.types.BodyRegular2}
          style={[styles.expiryText, time !== undefined && textShouldBeHighlighted(time) && styles.longAgo]}
        >
          {description}
        </Text>
      </View>
    </>
  )
}
