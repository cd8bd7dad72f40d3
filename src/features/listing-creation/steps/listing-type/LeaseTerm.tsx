import { FieldName } from '@core/database/FieldName'
import { useVimble } from '@vimble/packages/listing-creation'
import { SingleChips } from '@vimble/packages/listing-creation/SingleChips'
import { useAtomValue, useSetAtom } from 'jotai'
import { StyleSheet, View } from 'react-native'
import { listingTypeUIAtom } from '../../fields/listing-type/listingTypeUIAtom'
import { leaseTermAtom } from '../../fields/listing-type/optionAtoms'
import { setLeaseTermActionAtom } from '../../fields/listing-type/typeAtoms'
import { useAtomProperty } from '../../fields/useAtomProperty'
import { useIsFieldEditable } from '../../fields/useIsFieldEditable'
import { useTexts } from '../../texts/useTexts'
import { FieldLabel } from '../frame/FieldLabel'

function Terms() {
  const t = useTexts()
  const { spacing } = useVimble()
  const terms = useAtomValue(leaseTermAtom)
  const setTerm = useSetAtom(setLeaseTermActionAtom)
  const isEditable = useIsFieldEditable({ fieldName: FieldName.LeaseCode })
  return (
    <View testID="test-lease-term" style={{ gap: spacing('x3'), marginTop: spacing('x6') }}>
      <FieldLabel isOptional>{t('lease_term')}</FieldLabel>
      <SingleChips
        value={useAtomProperty(listingTypeUIAtom, 'leaseCode')}
        onSelectionChange={({ value }) => value && setTerm(value)}
      >
        <View style={[styles.row, { gap: spacing('x2') }]}>
          {terms.map(({ code, description }) => (
            <SingleChips.View key={code} value={code} disabled={!isEditable} testID={`test-lease-term-option-${code}`}>
              <SingleChips.View.Label>{description}</SingleChips.View.Label>
            </SingleChips.View>
          ))}
        </View>
      </SingleChips>
    </View>
  )
}

export const LeaseTerm = () => (useAtomProperty(listingTypeUIAtom, 'isLeaseTermVisible') ? <Terms /> : null)

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' } })
