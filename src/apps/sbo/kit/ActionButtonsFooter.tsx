import { FooterPressGuard } from '@core/navigation/FooterPressGuard'
import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Button } from './button/Button'
import { KvoPublishWidget, type KvoPublishWidgetProps } from './KvoPublishWidget'
import { Progress } from './progress/Progress'
import { Colors } from './styles/Colors'

interface FirstButton {
  firstButtonRemove?: false
  firstButtonTitle: string
  firstButtonOnPress: () => void
  firstButtonDisabled?: boolean
}

type ActionButtonsFooterProps = (FirstButton | { firstButtonRemove: true }) & {
  /** The second button is the screen's main action. */
  secondButtonTitle: string
  secondButtonOnPress: () => void
  secondButtonDisabled?: boolean
  /** Price of the main action. When it changes, presses are ignored for a moment. */
  price?: string
  /** Replaces the main button with a loading indicator and disables the other one. */
  loading?: boolean
  /** Offers to publish the listing on Kelvaro's marketplace, too. */
  crossPublishing?: KvoPublishWidgetProps
  style?: StyleProp<ViewStyle>
}

/** Footer bar with a screen's main action and an optional second button. */
export function ActionButtonsFooter(props: ActionButtonsFooterProps) {
  const {
    secondButtonTitle,
    secondButtonOnPress,
    secondButtonDisabled,
    price = '',
    loading = false,
    crossPublishing,
    style
  } = props
  const onLayout = useFooterLayout()
  return (
    <View onLayout={onLayout}>
      {crossPublishing ? <KvoPublishWidget {...crossPublishing} style={styles.widget} /> : null}
      <View style={[styles.bar, style]}>
        {loading ? (
          <View style={[styles.primary, styles.loading]}>
            <Progress indicatorColor={Colors.white} />
          </View>
        ) : (
          <Button.Contained
            title={secondButtonTitle}
            disabled={secondButtonDisabled}
            onPress={secondButtonOnPress}
            style={styles.primary}
          />
        )}
        {props.firstButtonRemove ? null : (
          <Button.Outlined
            title={props.firstButtonTitle}
            disabled={loading || props.firstButtonDisabled}
            onPress={props.firstButtonOnPress}
            style={styles.secondary}
            textStyle={!loading && !props.firstButtonDisabled && styles.secondaryText}
          />
        )}
        <FooterPressGuard resetKey={secondButtonTitle + price} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  widget: { marginHorizontal: 16, marginBottom: 12 },
  bar: {
    flexDirection: 'row-reverse',
    alignItems: 'stretch',
    height: 70,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: Colors.divider,
    backgroundColor: Colors.white
  },
  primary: { flex: 1 },
  loading: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: Colors.primaryBrandingColor
  },
  secondary: { marginRight: 14, borderColor: Colors.visibility2nd },
  secondaryText: { color: Colors.visibility2nd }
})
