import { useMemo, useState } from 'react'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { useReferenceDataMapper } from '../../rules/referenceMappers'
import type { ListingFeature } from '../../store/ListingData'
import { useLcv3Store, useStoreValue } from '../../store/useLcv3Store'
import type { FieldProps } from '../../tables/FieldConfig'
import { FieldFrame } from '../FieldFrame'
import { useField } from '../useField'
import { Features } from './Features'
import { filterFeatures, flattenOptions, suggestionsFor } from './featureLists'

/** Field for selecting property features. The listing stores the features of all such fields in one list. */
export function FeatureField({ data, title }: FieldProps & { title?: string }) {
  const { formatMessage } = useLocalize()
  const store = useLcv3Store()
  const rentalType = useStoreValue('listing.data.rentalType')
  const field = useField<ListingFeature[]>(data)
  const groups = useReferenceDataMapper(data.referenceDataMapperFields, data.referenceDataMapperFunction, data.children)
  const options = useMemo(() => flattenOptions(groups), [groups])
  // Include features from other listing editors, so that the agent can select them again after deselecting them.
  const [initialFeatures] = useState(field.value ?? [])
  const texts = useMemo(
    () => new Map([...initialFeatures.map(({ code, description }) => [code, description] as const), ...options]),
    [initialFeatures, options]
  )
  const source = data.dataAutomationId as ListingFeature['source']

  function updateStore(codes: string[]) {
    const entries = store.listing.data.propertyUnit.features
    const descriptionOf = (code: string) =>
      texts.get(code) ?? entries.find(entry => entry.code === code)?.description ?? ''
    field.change([
      ...filterFeatures(entries, source),
      ...codes.map(code => ({ code, description: descriptionOf(code), source }))
    ])
  }
  return (
    <FieldFrame field={field} hasOwnLabel>
      <Features
        fieldValues={field.value ?? []}
        label={data.label ?? ''}
        id={source}
        placeholder={data.placeholder}
        title={title}
        description={formatMessage({ id: 'unit_features.suggestions.description' })}
        suggestions={suggestionsFor(rentalType, options)}
        optionsFlatMap={texts}
        disabled={data.isDisabled}
        updateStore={updateStore}
      >
        {groups}
      </Features>
    </FieldFrame>
  )
}
