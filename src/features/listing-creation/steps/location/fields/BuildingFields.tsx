import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { useAtomValue, useSetAtom } from 'jotai'
import * as details from '../../../fields/location/detailAtoms'
import { isProjectVerifiedAtom } from '../../../fields/location/isProjectVerifiedAtom'
import * as options from '../../../fields/location/options'
import { useIsFieldEditable } from '../../../fields/useIsFieldEditable'
import { type TextKey, useTexts } from '../../../texts/useTexts'
import { ChipsEntry } from '../controls/ChipsEntry'
import { ReadOnlyText } from '../controls/ReadOnlyText'
import { TextEntry } from '../controls/TextEntry'

const nameOf = (value: string | null | undefined, choices: readonly { code: string; description: string }[]) =>
  choices.find(({ code }) => code === value)?.description ?? value

export function Tenure() {
  const { value, isFieldVisible } = useAtomValue(details.tenureAtom)
  const isEditable = useIsFieldEditable({ fieldName: FieldName.Tenure })
  const store = useSetAtom(details.setTenureActionAtom)
  const isLocked = useAtomValue(isProjectVerifiedAtom)
  const choices = useAtomValue(options.tenureOptionsAtom)
  const isMandatory = useAtomValue(details.isTenureMandatoryAtom)
  if (!isFieldVisible) return null
  if (isLocked) return <ReadOnlyText label="location_tenure_title">{nameOf(value, choices)}</ReadOnlyText>
  return (
    <ChipsEntry
      id="test-tenure"
      label="location_tenure_title"
      isOptional={!isMandatory}
      options={choices}
      value={value}
      onSelect={store}
      isEditable={isEditable}
      check={{ scrollKey: 'tenure', validationResultAtom: details.validateTenureResultAtom }}
    />
  )
}

export function LeaseYearRemaining() {
  const t = useTexts()
  const isVisible = useAtomValue(details.leaseYearRemainingAtom).isFieldVisible
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.LeaseYearRemaining,
    fieldKey: ListingEditPermissionsKey.LeaseYearRemaining
  })
  if (!isVisible) return null
  return (
    <TextEntry
      id="test-lease-year-remaining"
      label="location_lease_year_remaining_title"
      isOptional
      placeholder="location_lease_year_remaining_placeholder"
      valueAtom={details.leaseYearRemainingAtom}
      setAtom={details.setLeaseYearRemainingActionAtom}
      isEditable={isEditable}
      inputMode="numeric"
      maxLength={3}
      check={{ scrollKey: 'leaseYearRemaining', validationResultAtom: details.validateLeaseYearRemainingResultAtom }}
      errorText={() => t('location_lease_year_remaining_error')}
    />
  )
}

export function TitleType() {
  const { value, isFieldVisible } = useAtomValue(details.titleTypeAtom)
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.TitleType,
    fieldKey: ListingEditPermissionsKey.TitleType
  })
  const store = useSetAtom(details.setTitleTypeActionAtom)
  const choices = useAtomValue(options.titleTypesOptionsAtom)
  if (!isFieldVisible) return null
  return (
    <ChipsEntry
      id="test-title-type"
      label="location_title_type_title"
      options={choices}
      value={value}
      onSelect={code => store(code === value ? '' : code)}
      isEditable={isEditable}
      check={{ scrollKey: 'titleType', validationResultAtom: details.validateTitleTypeResultAtom }}
    />
  )
}

export function LandTitleType() {
  const { value, isFieldVisible } = useAtomValue(details.landTitleTypeAtom)
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.LandTitleType,
    fieldKey: ListingEditPermissionsKey.LandTitleType
  })
  const isLocked = useAtomValue(isProjectVerifiedAtom)
  const store = useSetAtom(details.setLandTitleTypeActionAtom)
  const choices = useAtomValue(options.landTitleTypesOptionsAtom)
  if (!isFieldVisible) return null
  if (isLocked) {
    return <ReadOnlyText label="location_land_title_type_title">{nameOf(value, choices) ?? '-'}</ReadOnlyText>
  }
  return (
    <ChipsEntry
      id="test-land-title-type"
      label="location_land_title_type_title"
      options={choices}
      value={value}
      onSelect={code => store(code === value ? undefined : code)}
      isEditable={isEditable}
      check={{ scrollKey: 'landTitleType', validationResultAtom: details.validateLandTitleTypeResultAtom }}
    />
  )
}

const bumiTexts = { true: 'yes', false: 'no', null: 'location_bumi_lot_unspecified' } as const satisfies Record<
  string,
  TextKey
>

export function BumiLot() {
  const t = useTexts()
  const { value, isFieldVisible } = useAtomValue(details.bumiLotAtom)
  const isEditable = useIsFieldEditable({ fieldName: FieldName.BumiLot })
  const store = useSetAtom(details.setBumiLotActionAtom)
  if (!isFieldVisible) return null
  return (
    <ChipsEntry
      id="test-bumi-lot"
      label="location_bumi_lot_title"
      isOptional
      options={Object.entries(bumiTexts).map(([code, text]) => ({ code, description: t(text) }))}
      value={value}
      onSelect={store}
      isEditable={isEditable}
    />
  )
}

export function CompletionYear() {
  const t = useTexts()
  const { value, isFieldVisible } = useAtomValue(details.completionYearAtom)
  const isLocked = useAtomValue(isProjectVerifiedAtom)
  const isEditable = useIsFieldEditable({ fieldName: FieldName.CompletionYear })
  if (!isFieldVisible) return null
  if (isLocked) return <ReadOnlyText label="location_completion_year_title">{value}</ReadOnlyText>
  return (
    <TextEntry
      id="test-completion-year"
      label="location_completion_year_title"
      isOptional
      placeholder="location_completion_year_placeholder"
      valueAtom={details.completionYearAtom}
      setAtom={details.setCompletionYearActionAtom}
      isEditable={isEditable}
      inputMode="numeric"
      maxLength={4}
      check={{ scrollKey: 'completionYear', validationResultAtom: details.validateCompletionYearResultAtom }}
      errorText={({ message }) => t(message as TextKey)}
    />
  )
}

export function DeveloperName() {
  const { value, isFieldVisible } = useAtomValue(details.developerNameAtom)
  const isLocked = useAtomValue(isProjectVerifiedAtom)
  if (!isFieldVisible) return null
  if (isLocked) return <ReadOnlyText label="location_developer_name_title">{value}</ReadOnlyText>
  return (
    <TextEntry
      id="test-developer-name"
      label="location_developer_name_title"
      isOptional
      placeholder="location_developer_name_placeholder"
      valueAtom={details.developerNameAtom}
      setAtom={details.setDeveloperNameActionAtom}
      isEditable
      maxLength={100}
    />
  )
}

export function Direction() {
  const { value, isFieldVisible } = useAtomValue(details.directionAtom)
  const isEditable = useIsFieldEditable({ fieldName: FieldName.Direction })
  const store = useSetAtom(details.setDirectionActionAtom)
  const choices = useAtomValue(options.directionOptionsAtom)
  if (!isFieldVisible) return null
  return (
    <ChipsEntry
      id="test-direction"
      label="location_direction_title"
      isOptional
      options={choices}
      value={value}
      onSelect={code => store(code === value ? undefined : code)}
      isEditable={isEditable}
    />
  )
}
