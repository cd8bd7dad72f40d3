import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { Text, useVimble } from '@vimble/packages/listing-creation'
import { Switch } from '@vimble/packages/listing-creation/Switch'
import { useAtomValue, useSetAtom } from 'jotai'
import { View } from 'react-native'
import {
  addressInTextsAtom,
  autoSetMaskedLocationResultAtom,
  maskedLocationAtom,
  setMaskedLocationActionAtom
} from '../../../fields/location/typeAtoms'
import { useAtomProperty } from '../../../fields/useAtomProperty'
import { useIsFieldEditable } from '../../../fields/useIsFieldEditable'
import { otherMarketplaceAtom } from '../../../flow/listingAtoms'
import { isAddressElsewhereAtom, secondaryTextsActionAtom } from '../../../flow/saving/secondaryTexts'
import { useTexts } from '../../../texts/useTexts'
import { FieldError } from '../../frame/FieldError'

export function MaskLocation() {
  const t = useTexts()
  const gap = useVimble().spacing('x2')
  const { value, isFieldVisible } = useAtomValue(maskedLocationAtom)
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.MaskLocation,
    fieldKey: ListingEditPermissionsKey.MaskLocation
  })
  const store = useSetAtom(setMaskedLocationActionAtom)
  const isAddressHere = useAtomProperty(addressInTextsAtom, 'here')
  const isAddressElsewhere = useAtomValue(isAddressElsewhereAtom)
  const keepsSecondaryTexts = !['ask', 'rewrite'].includes(useAtomValue(secondaryTextsActionAtom) ?? '')
  const market = useAtomProperty(otherMarketplaceAtom, 'market')
  useAtomValue(autoSetMaskedLocationResultAtom)
  if (!isFieldVisible) return null
  return (
    <View testID="test-mask-location" style={{ gap }}>
      <Text typography="label/m">{t('location_mask_map_view_title')}</Text>
      <Switch
        checked={value === true}
        disabled={!isEditable}
        onCheckedChange={wasChecked => store(!wasChecked)}
        testID="test-mask-location-switch"
        style={{ paddingLeft: 0 }}
      >
        <Switch.Label>{t('location_mask_approximate_location_label')}</Switch.Label>
      </Switch>
      {isAddressHere && <FieldError>{t('location_mask_address_in_texts')}</FieldError>}
      {isAddressElsewhere && keepsSecondaryTexts && (
        <FieldError>{t('location_mask_address_elsewhere', { market })}</FieldError>
      )}
    </View>
  )
}
