import { withCloseGuard } from '@vimble/front/closeGuard'
import { useSnackbarPosition } from '@vimble/front/useSnackbarPosition'
import { useVimble } from '@vimble/packages/kelvaro'
import { Alert } from '@vimble/packages/kelvaro/Alert'
import { Button } from '@vimble/packages/kelvaro/Button'
import { themedStyle } from '@vimble/theme/themedStyle'
import type { Vimble } from '@vimble/theme/Vimble'
import { cloneElement } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { AlertContent, AlertCta } from '../../base/contexts/useGlobalAlertVimble'
import { useLocalize } from '../../base/contexts/useLocalize'
import { BOTTOM_TAB_HEIGHT } from '../../kit/tab-bar/bottomTabHeight'

interface OpenAlertProps {
  content: AlertContent
  close: () => void
}

const distance = 28

const row = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: spacing('x3'),
    gap: spacing('x4')
  })
)

export function OpenAlert({ content, close }: OpenAlertProps) {
  const { color, heading, description, ctas = [], showPrefixIcon = true, dismissable = true, onClose } = content
  const vimble = useVimble()
  const { formatMessage } = useLocalize()
  const { bottom, measure } = useSnackbarPosition({
    isShown: true,
    usual: distance + (content.offsetBottomNav ? BOTTOM_TAB_HEIGHT : 0),
    texts: [heading, description]
  })
  const closeAfter = (action?: () => void) =>
    withCloseGuard(() => {
      action?.()
      close()
    })
  return (
    <View testID="global-alert" aria-live="polite" style={[styles.container, { bottom }]} onLayout={measure}>
      <Alert color={color}>
        {showPrefixIcon && <Alert.Icon />}
        <Alert.Layout>
          {/* Without a description, the heading can take up more lines. */}
          {heading ? <Alert.Layout.Title numberOfLines={description ? 2 : 4}>{heading}</Alert.Layout.Title> : null}
          {description ? <Alert.Layout.BodyText numberOfLines={3}>{description}</Alert.Layout.BodyText> : null}
          {ctas.length > 0 && (
            <View style={row(vimble)}>
              {ctas.map((cta, index) => (
                <Cta key={cta.label ?? index} {...cta} onClick={closeAfter(cta.onClick)} />
              ))}
            </View>
          )}
        </Alert.Layout>
        {dismissable && (
          <Alert.CloseButton aria-label={formatMessage({ id: 'common.close' })} onPress={closeAfter(onClose)} />
        )}
      </Alert>
    </View>
  )
}

const Cta = ({ label, name, icon, variant, rounded, onClick }: AlertCta) => (
  <Button small type={variant} aria-label={name} style={rounded && styles.round} onPress={onClick}>
    {label ? <Button.Text>{label}</Button.Text> : null}
    {icon && cloneElement(icon, { width: 24, height: 24 })}
  </Button>
)

const styles = StyleSheet.create({
  container: { position: 'absolute', left: 20, right: 20, zIndex: 9999 },
  round: { width: 40, height: 40, borderRadius: 20, paddingHorizontal: 0, paddingVertical: 0 }
})
