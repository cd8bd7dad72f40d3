import type { ComponentProps, ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { localize } from '../../../../base/formats/localize'
import { openScreen } from '../../../../base/navigation/openScreen'
import type { TextId } from '../../../../base/texts/Texts'
import { translate } from '../../../../base/texts/translate'
import { DropDown } from '../../../../kit/form/DropDown'
import { SearchSelector } from '../../../../kit/form/SearchSelector'
import { TextField } from '../../../../kit/form/TextField'
import { useListingsCreation } from '../../../../stores/listing-creation/useListingsCreation'
import { SELECT_STATE } from '../../routes'

export const FIELDS = {
  issueType: 'issueType',
  state: 'state',
  city: 'city',
  township: 'township',
  postCode: 'postCode',
  street: 'street',
  remarks: 'remarks'
} as const

type Field = keyof typeof FIELDS

/** Fields in display order. */
export const RENDER_ITEMS: readonly Field[] = Object.values(FIELDS)

/** Form to report a problem with a building: the type of problem, and the building's address. */
export function IssueForm() {
  const report = useListingsCreation()
  const disabled = report.isReportIssueLoading
  const stateName = localize(report.state?.text)

  const textField = (
    label: TextId,
    value: string | null | undefined,
    onChangeText: (text: string) => void,
    rest?: Partial<ComponentProps<typeof TextField>>
  ) => (
    <TextField
      label={translate(label)}
      mandatory
      value={value ?? ''}
      disabled={disabled}
      onChangeText={onChangeText}
      {...rest}
    />
  )
  const fields: Record<Field, ReactElement> = {
    issueType: (
      <DropDown
        label={translate('report_issue_type')}
        mandatory
        placeholder={translate('please_select')}
        values={report.locationIssueTypes ?? []}
        idIsCode
        selectedValue={report.issueTypeCode}
        disabled={disabled}
        onSelectItem={code => report.setIssueTypeCode(Number(code))}
      />
    ),
    state: (
      <SearchSelector
        label={translate('report_state')}
        mandatory
        displayText={stateName ?? translate('please_select')}
        disabled={disabled}
        onPressSelector={() => openScreen(SELECT_STATE, { source: 'locationIssue' })}
      />
    ),
    city: textField('report_city', report.city, report.setCity),
    township: textField('township', report.township, report.setTownship),
    postCode: textField('step1_post_code', report.postalCode, text => report.setPostalCode(text.replace(/\D/g, '')), {
      inputMode: 'numeric',
      maxLength: 5
    }),
    street: textField('step1_street', report.street, report.setStreet),
    remarks: textField('report_remarks', report.remarks, report.setRemarks, { mandatory: false, multiline: true })
  }
  return (
    <View style={styles.form}>
      {RENDER_ITEMS.map(name => (
        <View key={name}>{fields[name]}</View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ form: { gap: 20 } })
