import { StyleSheet, View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { Label } from '../../../kit/form/Label'
import { RadioBox } from '../../../kit/form/RadioBox'

const answers = [
  { value: false, title: 'bumi_lot_selection_false' },
  { value: true, title: 'bumi_lot_selection_true' },
  { value: null, title: 'bumi_lot_selection_null' }
] as const

interface BumiLotSelectionProps {
  value: boolean | null
  onChange: (value: boolean | null) => void
}

export const BumiLotSelection = ({ value: selectedValue, onChange }: BumiLotSelectionProps) => (
  <View style={styles.field}>
    <Label text={translate('bumi_lot_selection_title')} />
    <View role="radiogroup" aria-label={translate('bumi_lot_selection_title')}>
      {answers.map(({ value, title }) => (
        <RadioBox
          key={title}
          title={translate(title)}
          checked={selectedValue === value}
          onChangeValue={() => onChange(value)}
          style={styles.answer}
        />
      ))}
    </View>
  </View>
)

const styles = StyleSheet.create({ field: { gap: 8 }, answer: { minHeight: 44 } })
