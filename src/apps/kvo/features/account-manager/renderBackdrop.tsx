import { CheckRadioCircleCheckboxCheckCheckmarkConfirmFill } from '@vimble/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmFill'
import { Icon } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'
import { Toast } from '../../kit/Toast'

/** Returns a function that renders a toast on the bottom sheet's backdrop, above the bottom sheet. */
export const renderBackdrop =
  (isVisible: boolean, message: string, bottom = 340) =>
  () =>
    isVisible && (
      <View testID="pack-upgrade-screen-contact-info-toast" style={[styles.toastPosition, { bottom }]}>
        <Toast
          visible
          message={message}
          icon={
            <Icon
              icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmFill}
              color="icon/active/tertiary"
              width={20}
              height={20}
            />
          }
          style={styles.toast}
        />
      </View>
    )

const styles = StyleSheet.create({
  toastPosition: { position: 'absolute', left: 0, right: 0, alignItems: 'center', zIndex: 1, pointerEvents: 'none' },
  toast: { position: 'relative', bottom: 0, width: 192, marginBottom: 0 }
})
