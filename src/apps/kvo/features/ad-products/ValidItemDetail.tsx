import { injectViewId } from '@platform/react/injectViewId'
import { LinearGradient } from 'expo-linear-gradient'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { CountdownTicker } from '../../kit/date/CountdownTicker'
import { type GlyphName, IconDorvelle } from '../../kit/icons/IconDorvelle'
import { Loader } from '../../kit/Loader'
import { Text } from '../../kit/text/Text'
import { Colors, useTheme } from '../../kit/theme'

export interface ValidItemDetailProps {
  id?: string
  iconName: GlyphName
  titleLeft: string
  titleRight?: string
  /** Shows a separator line below the row. */
  showLite?: boolean
  /** Credits before the discount. */
  originalActivationCharge?: number | null
  /** In percent. */
  discount?: number
  /** Time until the discount ends, in seconds. */
  discountUntil?: number
  containerStyle?: StyleProp<ViewStyle>
  subTitleStyle?: StyleProp<TextStyle>
  isDataLoading?: boolean
  subtitle?: string
}

/** Row with one detail of an ad product. */
export function ValidItemDetail({
  id,
  iconName,
  titleLeft,
  titleRight,
  showLite = false,
  originalActivationCharge,
  discount,
  discountUntil,
  containerStyle,
  subTitleStyle,
  isDataLoading = false,
  subtitle
}: ValidItemDetailProps) {
  const { validItemDetail: styles } = useTheme()
  const renderRight = () => {
    if (isDataLoading) return <Loader />
    if (!discount) {
      return (
        <Text id="adproduct-item-details-value" type={Text.types.BodyBold2} style={styles.value}>
          {titleRight}
        </Text>
      )
    }
    return (
      <View style={styles.discount}>
        <Text type={Text.types.BodyBold2} style={styles.value}>
          <Text type={Text.types.BodyRegular2} style={styles.original}>
            {originalActivationCharge}
          </Text>{' '}
          {titleRight}
        </Text>
        <LinearGradient
          colors={[Colors.valencia, Colors.orangeDark]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.badge}
        >
          <Text type={Text.types.CaptionTinyBold} style={styles.badgeText}>{`-${discount}%`}</Text>
        </LinearGradient>
        {discountUntil ? (
          <View style={[styles.badge, styles.until]}>
            <CountdownTicker until={discountUntil} textStyle={styles.untilText} />
          </View>
        ) : null}
      </View>
    )
  }
  return (
    <View {...injectViewId(id)} style={[styles.container, showLite && styles.line, containerStyle]}>
      <View style={styles.row}>
        <IconDorvelle name={iconName} style={styles.icon} />
        <Text id="adproduct-item-details-title" type={Text.types.BodyRegular2} style={styles.title}>
          {titleLeft}
        </Text>
        {renderRight()}
      </View>
      {subtitle ? (
        <Text
          id="adproduct-item-details-subtitle"
          type={Text.types.BodyRegular3}
          style={[styles.subtitle, subTitleStyle]}
        >
          {subtitle}
        </Text>
      ) : null}
    </View>
  )
}
