/*
 * Lists the licence types in a bottom sheet and reports the one that is pressed. It keeps no
 * state: the parent decides through `visible` whether the sheet is shown, and must set it to false
 * when onClose is called.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { Divider, Text, useVimble } from '@vimble/packages/kelvaro'
import { Fragment } from 'react'
import { Pressable, View } from 'react-native'
import type { LicenseType } from '../../../base/constants/agentVerification'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { BottomModalView } from '../../../kit/bottom-sheet/BottomModalView'
import { licenseTypes } from './constants'
import { VERIFIED_AGENTS_VIEWS_IDS } from './viewIds'

const ids = VERIFIED_AGENTS_VIEWS_IDS.LICENSE_VERIFICATION

interface LicenseTypeModalProps {
  visible: boolean
  /**
   * Passed to the sheet for both its close button and its dismissal, and also called after a
   * choice, so it must tolerate being called more than once for one closing.
   */
  onClose: () => void
  onLicenseSelect: (type: LicenseType) => void
}

export function LicenseTypeModal({ visible, onClose, onLicenseSelect }: LicenseTypeModalProps) {
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  // Reports the choice before asking to close, so the parent has already handled the new type when
  // the sheet goes away.
  const select = (type: LicenseType) => {
    onLicenseSelect(type)
    onClose()
  }
  // The type's id serves as React key and as suffix of the test IDs, so it must be unique in
  // licenseTypes. A divider follows each item but the last: with three types, indexes 0 and 1 get
  // one and index 2 doesn't.
  return (
    <BottomModalView
      title={formatMessage({ id: 'agent_verification_modal.license_step.license_dropdown.placeholder' })}
      isVisible={visible}
      scrollable={false}
      onClosePress={onClose}
      onDismiss={onClose}
    >
      <View {...injectViewId(ids.LICENSE_MODAL_CONTAINER)}>
        <View testID={ids.LICENSE_MODAL_LIST}>
          {licenseTypes.map(({ id, title }, index) => (
            <Fragment key={id}>
              <Pressable
                role="button"
                testID={`${ids.LICENSE_MODAL_ITEM}_${id}`}
                onPress={() => select(id)}
                style={{ paddingVertical: spacing('x4') }}
              >
                <Text testID={`${ids.LICENSE_MODAL_ITEM_TEXT}_${id}`} typography="body/s">
                  {title}
                </Text>
              </Pressable>
              {index < licenseTypes.length - 1 && <Divider />}
            </Fragment>
          ))}
        </View>
      </View>
    </BottomModalView>
  )
}
