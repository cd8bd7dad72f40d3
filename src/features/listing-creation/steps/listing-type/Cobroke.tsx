import { Divider, Text, useVimble } from '@vimble/packages/listing-creation'
import { Checkbox } from '@vimble/packages/listing-creation/Checkbox'
import { useAtomValue, useSetAtom } from 'jotai'
import { StyleSheet, View } from 'react-native'
import { listingTypeUIAtom } from '../../fields/listing-type/listingTypeUIAtom'
import { setCobrokeActionAtom } from '../../fields/listing-type/typeAtoms'
import { useAtomProperty } from '../../fields/useAtomProperty'
import { currentUserAtom } from '../../flow/accountAtoms'
import { checkUserCanEditListing } from '../../flow/visibilityAtoms'
import { useTexts } from '../../texts/useTexts'
import { InfoButton } from '../frame/InfoButton'

function CobrokeRow() {
  const t = useTexts()
  const { spacing } = useVimble()
  const setCobroke = useSetAtom(setCobrokeActionAtom)
  const canEdit = checkUserCanEditListing(useAtomValue(currentUserAtom))
  return (
    <>
      <Divider style={{ marginVertical: spacing('x6') }} />
      <View testID="test-cobroke" style={[styles.row, { gap: spacing('x2') }]}>
        <View style={[styles.label, { gap: spacing('x1') }]}>
          <Text typography="label/s" testID="test-cobroke-checkbox-label">
            {t('cobroke_label')}
          </Text>
          <Text typography="label/xs" testID="test-cobroke-checkbox-optional">
            ({t('optional')})
          </Text>
          <InfoButton label={t('about_cobroke')} text={t('cobroke_description')} testID="test-cobroke-tooltip" />
        </View>
        <Checkbox
          aria-label={t('cobroke_label')}
          testID="test-cobroke-checkbox"
          checked={useAtomProperty(listingTypeUIAtom, 'isCobroke') === true}
          disabled={!canEdit}
          onCheckedChange={wasChecked => setCobroke(!wasChecked)}
        />
      </View>
    </>
  )
}

export const Cobroke = () => (useAtomProperty(listingTypeUIAtom, 'isCobrokeVisible') ? <CobrokeRow /> : null)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' }
})
