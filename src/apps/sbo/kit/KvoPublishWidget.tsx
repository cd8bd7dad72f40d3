import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { translate } from '../base/texts/translate'
import { SingleCheckBox } from './form/SingleCheckBox'
import { Progress } from './progress/Progress'
import { Colors } from './styles/Colors'
import { Fonts } from './styles/Fonts'
import { Text } from './text/Text'

export interface KvoPublishWidgetProps {
  isPostCrossListing: boolean
  /** Called when the box is pressed. The parent component has to toggle `isPostCrossListing`. */
  onEnableCrossListing: () => void
  /**
   * Price in ad credits. Omit for the standard price. `null` if the price depends on a tier that isn't selected yet.
   */
  costPostCrossListing?: number | null
  isCostPostCrossListingLoading?: boolean
  style?: StyleProp<ViewStyle>
}

/** Offers to publish a listing on Kelvaro's marketplace, too, and shows the price. */
export function KvoPublishWidget({
  isPostCrossListing,
  onEnableCrossListing,
  costPostCrossListing: cost = 0,
  isCostPostCrossListingLoading = false,
  style
}: KvoPublishWidgetProps) {
  const title = [translate('publish_widget_title_1'), translate('publish_widget_title_2')] as const
  return (
    <View style={[styles.box, style]}>
      <View style={styles.content}>
        <View style={styles.row}>
          <Text style={styles.title}>
            {title[0]}
            <Text style={styles.brand}>{title[1]}</Text>
          </Text>
          <SingleCheckBox
            aria-label={title.join('')}
            checked={isPostCrossListing}
            onChangeValue={onEnableCrossListing}
          />
        </View>
        {isPostCrossListing ? (
          <Text style={styles.description}>
            {translate('publish_widget_checked_desc_1')}
            <Text style={styles.strong}>{translate('publish_widget_checked_desc_2')}</Text>
            {translate('publish_widget_checked_desc_3')}
          </Text>
        ) : (
          <Text style={styles.description}>{translate('publish_widget_unchecked_desc')}</Text>
        )}
      </View>
      {cost === null ? null : (
        <View style={[styles.row, styles.strip]}>
          <Text style={styles.strong}>{translate('publish_widget_deduction')}</Text>
          {isCostPostCrossListingLoading ? (
            <Progress />
          ) : (
            <Text style={styles.strong}>
              {cost > 0
                ? translate('publish_widget_credit_dynamic', { count: cost, adCredit: cost })
                : translate('publish_widget_credit')}
            </Text>
          )}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: 8, borderColor: Colors.widgetBorder, backgroundColor: Colors.white },
  content: { gap: 8, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { ...Fonts.weight300_16, flex: 1, color: Colors.text },
  brand: { ...Fonts.weight700_16 },
  description: { ...Fonts.weight300_14, lineHeight: 20, color: Colors.text },
  strong: { ...Fonts.weight700_14, color: Colors.text },
  strip: {
    minHeight: 40,
    paddingHorizontal: 12,
    borderBottomLeftRadius: 7,
    borderBottomRightRadius: 7,
    backgroundColor: Colors.widgetBg
  }
})
