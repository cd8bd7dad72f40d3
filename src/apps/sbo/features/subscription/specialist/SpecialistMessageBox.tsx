import { StyleSheet } from 'react-native'
import { openScreen } from '../../../base/navigation/openScreen'
import { translate } from '../../../base/texts/translate'
import { MessageBox } from '../../../kit/message/MessageBox'
import { Colors } from '../../../kit/styles/Colors'
import type { SummarySpecialist } from '../../../stores/credits/Inventory'

const TOO_FEW = 'INSUFFICIENT_ONLINE_PRODUCT_LISTING'

/** Explains which requirements of the specialist package the agent doesn't meet. */
export function SpecialistMessageBox({ summarySpecialist }: { summarySpecialist: SummarySpecialist }) {
  const { config } = summarySpecialist
  const errors = summarySpecialist.errors ?? []
  const has = (code: string) => errors.some(error => error.toLowerCase() === code)
  return (
    <>
      {has('agent_must_has_profile_photo_license_no') ? (
        <MessageBox
          iconName="alert"
          color={Colors.premium}
          description={translate('specialist_warning')}
          style={{ backgroundColor: Colors.uploadImageNoteBG }}
        />
      ) : null}
      {has('agent_must_has_online_listing') || has(TOO_FEW.toLowerCase()) ? (
        <MessageBox
          iconName="Information"
          color={Colors.secondaryBlue}
          description={
            errors.includes(TOO_FEW)
              ? translate('specialist_information', {
                  numberOfListing: config?.listingNumber ?? '-',
                  tier: config?.productGroup?.description ?? ''
                })
              : translate('no_active_listing_error')
          }
          actionLabel={translate('upgrade_now')}
          onPressAction={() => openScreen('Listings')}
          actionStyle={styles.action}
          style={{ backgroundColor: Colors.secondaryBlueLightGray }}
        />
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  action: {
    width: 120,
    minHeight: 36,
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.secondaryBlue
  }
})
