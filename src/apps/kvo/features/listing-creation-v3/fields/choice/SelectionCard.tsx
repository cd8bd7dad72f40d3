import { ChoiceGroup } from '@vimble/selection/controlKeys'
import { StyleSheet, View } from 'react-native'
import { useReferenceDataMapper } from '../../rules/referenceMappers'
import type { FieldProps } from '../../tables/FieldConfig'
import { FieldFrame } from '../FieldFrame'
import { useField } from '../useField'
import { BaseSelectionCard } from './BaseSelectionCard'
import { optionIcons } from './optionIcons'

/** Cards for a few options. They wrap if they don't fit into one row. */
export function SelectionCard({ data }: FieldProps) {
  const field = useField<string | number | boolean>(data)
  const options = useReferenceDataMapper(
    data.referenceDataMapperFields,
    data.referenceDataMapperFunction,
    data.children
  )
  return (
    <FieldFrame field={field}>
      <View role="radiogroup" aria-label={data.label} style={styles.cards}>
        <ChoiceGroup>
          {options.map(({ code, description }) => (
            <BaseSelectionCard
              key={String(code)}
              id={`${data.dataAutomationId}-${code}`}
              icon={optionIcons[data.field]?.[String(code)]}
              label={description}
              isSelected={code === field.value}
              disabled={data.isDisabled}
              onPress={() => field.change(code)}
              style={[styles.card, options.length === 2 && styles.half]}
            />
          ))}
        </ChoiceGroup>
      </View>
    </FieldFrame>
  )
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  card: { flexGrow: 1, maxWidth: '100%' },
  half: { flexBasis: '40%' }
})
