import { withCloseGuard } from '@vimble/front/closeGuard'
import { useSnackbarPosition } from '@vimble/front/useSnackbarPosition'
import { Alert } from '@vimble/packages/listing-creation/Alert'
import { Button } from '@vimble/packages/listing-creation/Button'
import { type ComponentProps, type ReactElement, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'

export interface GalleryAlertCta {
  label?: string
  icon?: ReactElement
  /** Accessibility label, for a button that only has an icon. */
  name?: string
  onClick: () => void
  variant?: ComponentProps<typeof Button>['type']
  /** Makes the button round, for a button that only has an icon. */
  rounded?: boolean
}

export interface GalleryAlertOptions {
  /** The colours of the alert: "green", "red", "gray" or "dark". */
  color?: string
  heading?: string
  description?: string
  ctas?: GalleryAlertCta[]
  /** Leaves room for the Back and Next buttons of a step. */
  offsetBottomNav?: boolean
  showPrefixIcon?: boolean
  dismissable?: boolean
  onClose?: () => void
  autoHide?: boolean
  /** Time until the alert hides, in ms. */
  delay?: number
}

interface GalleryAlertProps {
  alert: GalleryAlertOptions
  hide: () => void
  /** Shows the alert below the header of the full-screen viewer, where it covers no buttons or messages. */
  isInViewer?: boolean
}

/** Height of the viewer's header, including the gap below it. */
const VIEWER_HEADER = 80

/** An alert over a screen. A press first hides the alert and then runs the action, which may show another alert. */
export function GalleryAlert({ alert, hide, isInViewer = false }: GalleryAlertProps) {
  const { color, heading, description, ctas = [], offsetBottomNav, showPrefixIcon, dismissable, onClose } = alert
  const hideThen = (action?: () => void) =>
    withCloseGuard(() => {
      hide()
      action?.()
    })
  const { bottom, measure } = useSnackbarPosition({
    isShown: !isInViewer,
    usual: offsetBottomNav ? 112 : 28,
    texts: [heading, description]
  })
  const inset = useContext(SafeAreaInsetsContext)?.top ?? 0
  return (
    <View
      aria-live="polite"
      style={[styles.place, isInViewer ? { top: inset + VIEWER_HEADER } : { bottom }]}
      onLayout={measure}
    >
      <Alert color={color} testID="test-global-alert">
        {showPrefixIcon !== false && <Alert.Icon />}
        <Alert.Layout>
          {heading ? <Alert.Layout.Title>{heading}</Alert.Layout.Title> : null}
          {description ? <Alert.Layout.BodyText numberOfLines={3}>{description}</Alert.Layout.BodyText> : null}
          {ctas.length > 0 && (
            <View style={styles.buttons}>
              {ctas.map(({ label, icon, name, onClick, variant, rounded }, index) => (
                <Button
                  // biome-ignore lint/suspicious/noArrayIndexKey: the buttons of one alert never change
                  key={index}
                  type={variant}
                  aria-label={name}
                  style={rounded && styles.round}
                  onPress={hideThen(onClick)}
                >
                  {icon && <Button.Icon>{icon}</Button.Icon>}
                  {label ? <Button.Text>{label}</Button.Text> : null}
                </Button>
              ))}
            </View>
          )}
        </Alert.Layout>
        {dismissable !== false && <Alert.CloseButton onPress={hideThen(onClose)} />}
      </Alert>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 20, right: 20, zIndex: 9999 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, marginTop: 12 },
  round: { width: 40, height: 40, minHeight: 40, paddingHorizontal: 0, paddingVertical: 0, borderRadius: 20 }
})
