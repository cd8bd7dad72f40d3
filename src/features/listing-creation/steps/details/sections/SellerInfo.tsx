import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { atom } from 'jotai'
import { detailsMember } from '../../../fields/unit-details/detailsUIAtom'
import { sellerEthnicitiesAtom, sellerResidenciesAtom } from '../../../fields/unit-details/options'
import * as seller from '../../../fields/unit-details/sellerAtoms'
import { draftFieldFamily } from '../../../flow/draftAtoms'
import { useTexts } from '../../../texts/useTexts'
import { ChipsField } from '../controls/ChipsField'
import { Section } from '../controls/Section'
import { Shown } from '../controls/Shown'
import { YesNoRadiosField } from '../controls/YesNoRadiosField'

const SellerResidencyComponent = () => (
  <ChipsField
    id="test-seller-residency"
    label="seller_residency"
    fieldName={FieldName.UnitDetailsSellerResidency}
    fieldKey={ListingEditPermissionsKey.SellerResidency}
    valueAtom={detailsMember('sellerResidency')}
    optionsAtom={sellerResidenciesAtom}
    setAtom={seller.setSellerResidencyActionAtom}
    check={{ scrollKey: 'sellerResidency', validationResultAtom: seller.validateSellerResidencyResultAtom }}
  />
)

/** Only lowercases the first letter, so that abbreviations stay as they are. */
const lowerFirst = (text: string) => text.charAt(0).toLowerCase() + text.slice(1)

function QuotaSprComponent() {
  const t = useTexts()
  return (
    <YesNoRadiosField
      id="test-seller-spr-quota"
      labelTestID="test-seller-spr-quota-radio-group-label"
      radioID="test-radio-item-seller-spr-quota-"
      label="non_malaysian_spr"
      title={t('quota_restriction_title', { quota: lowerFirst(t('non_malaysian_spr')) })}
      fieldName={FieldName.UnitDetailsQuotaSpr}
      fieldKey={ListingEditPermissionsKey.SellerSprQuota}
      valueAtom={detailsMember('sellerQuotaSpr')}
      setAtom={seller.setQuotaSprActionAtom}
      check={{ scrollKey: 'sellerQuotaSpr', validationResultAtom: seller.validateQuotaSprResultAtom }}
    />
  )
}

const hasResidencyAtom = atom(get => Boolean(get(detailsMember('sellerResidency'))))

function QuotaEthnicComponent() {
  const t = useTexts()
  return (
    <Shown when={hasResidencyAtom}>
      <YesNoRadiosField
        id="test-seller-ethnic-quota"
        labelTestID="test-seller-ethnic-quota-radio-group-label"
        radioID="test-radio-item-seller-ethnic-quota-quota-"
        label="ethnic_quota"
        title={t('quota_restriction_title', { quota: t('ethnic').toLowerCase() })}
        fieldName={FieldName.UnitDetailsQuotaEthnic}
        fieldKey={ListingEditPermissionsKey.SellerEthnicQuota}
        valueAtom={detailsMember('sellerQuotaEthnic')}
        setAtom={seller.setQuotaEthnicActionAtom}
        check={{ scrollKey: 'sellerQuotaEthnic', validationResultAtom: seller.validateQuotaEthnicResultAtom }}
      />
    </Shown>
  )
}

const SellerEthnicComponent = () => (
  <ChipsField
    id="test-seller-ethnic"
    label="seller_ethnicity"
    isOptional
    fieldName={FieldName.UnitDetailsSellerEthnic}
    valueAtom={draftFieldFamily('unitDetailsSellerEthnic')}
    optionsAtom={sellerEthnicitiesAtom}
    setAtom={seller.setSellerEthnicActionAtom}
  />
)

export const SellerInfo = () => (
  <Section when={detailsMember('isSellerInfoVisible')} title="seller_info">
    <SellerResidencyComponent />
    <QuotaSprComponent />
    <QuotaEthnicComponent />
    <SellerEthnicComponent />
  </Section>
)
