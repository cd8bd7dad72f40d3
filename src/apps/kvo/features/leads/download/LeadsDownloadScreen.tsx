import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation } from '@react-navigation/native'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { Surface, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet } from 'react-native'
import { DateRangesCodes, LeadTypeCodes } from '../../../base/constants/leads'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { useStore } from '../../../stores/StoreProvider'
import { FilterFooter } from '../filter/FilterFooter'
import { FileFormatSelector } from './FileFormatSelector'
import { InputWithModal } from './InputWithModal'

const periods = [
  [DateRangesCodes.Past7, 'lead.download.period.7'],
  [DateRangesCodes.Past30, 'lead.download.period.30'],
  [DateRangesCodes.Past60, 'lead.download.period.60']
] as const
const types = [
  [LeadTypeCodes.All, 'lead.download.type.all'],
  [LeadTypeCodes.ListingLeads, 'lead.download.type.listing'],
  [LeadTypeCodes.ProfileLeads, 'lead.download.type.profile']
] as const

/** Options for exporting leads to a file. */
export const LeadsDownloadScreen = observer(() => {
  const { downloadLeadsService: service } = useStore()
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()
  const optionsOf = (entries: typeof periods | typeof types) =>
    entries.map(([code, id]) => ({ code, text: formatMessage({ id }), testId: `download-option-${code}` }))
  const apply = () => {
    void service.prepareFile()
    navigation.goBack()
  }
  return (
    <Surface {...injectViewId('leads-download')} backgroundColor="fill/neutral/secondary" style={styles.page}>
      <ScrollView contentContainerStyle={{ padding: spacing('x4'), gap: spacing('x5') }}>
        <FileFormatSelector />
        <InputWithModal
          title={formatMessage({ id: 'lead.download.period' })}
          options={optionsOf(periods)}
          selectedOptionCode={service.dateRange}
          onPressItem={({ code }) => service.setDateRange(code)}
        />
        <InputWithModal
          title={formatMessage({ id: 'lead.download.type' })}
          options={optionsOf(types)}
          selectedOptionCode={service.leadType}
          onPressItem={({ code }) => service.setLeadType(code)}
        />
        <SnackbarSpacer />
      </ScrollView>
      <FilterFooter
        disabledClear={service.isUnchanged}
        disabledApply={false}
        onPressClear={service.resetOptions}
        onPressApply={apply}
      />
    </Surface>
  )
})

const styles = StyleSheet.create({ page: { flex: 1 } })
