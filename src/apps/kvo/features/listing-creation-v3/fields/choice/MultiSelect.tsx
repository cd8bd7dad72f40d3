import { useReferenceDataMapper } from '../../rules/referenceMappers'
import type { Option } from '../../store/ReferenceData'
import type { FieldProps } from '../../tables/FieldConfig'
import { FieldFrame } from '../FieldFrame'
import { ChipGroup } from '../features/ChipGroup'
import { useField } from '../useField'

export function MultiSelect({ data }: FieldProps) {
  const field = useField<Pick<Option, 'code' | 'description'>[]>(data)
  const options = useReferenceDataMapper(
    data.referenceDataMapperFields,
    data.referenceDataMapperFunction,
    data.children
  )
  const chosen = field.value ?? []
  return (
    <FieldFrame field={field}>
      <ChipGroup
        label={data.label}
        items={options.map(({ code, description }) => ({ id: String(code), text: description }))}
        selectedItems={chosen.map(({ code }) => String(code))}
        showIcon={false}
        disabled={data.isDisabled}
        dataAutomationId={data.dataAutomationId}
        onChipPress={codes =>
          field.change(
            codes.flatMap(id => {
              const option = [...options, ...chosen].find(({ code }) => String(code) === id)
              return option ? { code: option.code, description: option.description } : []
            })
          )
        }
      />
    </FieldFrame>
  )
}
