import { injectViewId } from '@platform/injectViewId'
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
  /** Shows a line below the row. */
  showLite?: boolean
  /** Credits before the discount. */
  originalActivationCharge?: number | null
  /** In percent. */
  discount?: number
  /** In seconds from now. */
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
  const { validItemDetail: look } = useTheme()
  const renderRight = () => {
    if (isDataLoading) return <Loader />
    if (!discount) {
      return (
        <Text id="adproduct-item-details-value" type={Text.types.BodyBold2} style={look.value}>
          {titleRight}
        </Text>
      )
    }
    return (
      <View style={look.discount}>
        <Text type={Text.types.BodyBold2} style={look.value}>
          <Text type={Text.types.BodyRegular2} style={look.original}>
            {originalActivationCharge}
          </Text>{' '}
          {titleRight}
        </Text>
        <LinearGradient
          colors={[Colors.valencia, Colors.orangeDark]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={look.badge}
        >
          <Text type={Text.types.CaptionTinyBold} style={look.badgeText}>{`-${discount}%`}</Text>
        </LinearGradient>
        {discountUntil ? (
          <View style={[look.badge, look.until]}>
            <CountdownTicker until={discountUntil} textStyle={look.untilText} />
          </View>
        ) : null}
      </View>
    )
  }
  return (
    <View {...injectViewId(id)} style={[look.container, showLite && look.line, containerStyle]}>
      <View style={look.row}>
        <IconDorvelle name={iconName} style={look.icon} />
        <Text id="adproduct-item-details-title" type={Text.types.BodyRegular2} style={look.title}>
          {titleLeft}
        </Text>
        {renderRight()}
      </View>
      {subtitle ? (
        <Text
          id="adproduct-item-details-subtitle"
          type={Text.types.BodyRegular3}
          style={[look.subtitle, subTitleStyle]}
        >
          {subtitle}
        </Text>
      ) : null}
    </View>
  )
}
