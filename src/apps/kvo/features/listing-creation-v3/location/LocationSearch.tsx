import { injectViewId } from '@platform/react/injectViewId'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { Spinner } from '@vimble/packages/listing-creation'
import { SearchBox } from '@vimble/packages/listing-creation/SearchField'
import { useEffect, useRef, useState } from 'react'
import { FieldFrame } from '../fields/FieldFrame'
import { useField } from '../fields/useField'
import { useLcv3Store, useStoreValue } from '../store/useLcv3Store'
import type { FieldProps } from '../tables/FieldConfig'
import { chooseProperty, enableTemporaryLocation } from './chooseProperty'
import { NoResults } from './NoResults'
import type { PropertySuggestion } from './PropertySuggestion'
import { SuggestionBox } from './SuggestionBox'
import { useSuggestions } from './useSuggestions'

/** Searches for the listing's building. An unknown building can be entered by hand. */
export function LocationSearch({ data }: FieldProps) {
  const store = useLcv3Store()
  const field = useField<string>(data)
  const isTemporary = useStoreValue('listing.isTemporaryProperty')
  /** The search text. Undefined once a building is chosen. */
  const [typed, setTyped] = useState<string>()
  const chosen = useRef(field.value)
  const { suggestions, isSearching, hasNoResults, searchAgain } = useSuggestions(typed ?? '')
  const text = typed ?? field.value ?? ''

  function type(next: string) {
    if (typed === undefined) chosen.current = field.value
    setTyped(next)
    // If the building was chosen from the search, a changed text clears its name. If it was entered by hand, the text
    // becomes its new name.
    field.change((isTemporary && next.trim()) || next === chosen.current ? next : null)
  }
  async function choose(suggestion: PropertySuggestion) {
    if (await chooseProperty(suggestion, store)) setTyped(undefined)
  }
  function enterAddress() {
    enableTemporaryLocation(text.trim(), store)
    setTyped(undefined)
  }

  // Restores the building's name if the agent leaves the search without choosing another building.
  const restoreName = useEffectEvent(() => {
    const { isTemporaryProperty, data } = store.listing
    if (chosen.current && !data.property.name && data.property.id && !isTemporaryProperty) field.change(chosen.current)
  })
  useEffect(() => restoreName, [])

  return (
    <FieldFrame field={field} isFocused={suggestions.length > 0}>
      <SearchBox
        {...injectViewId(`${data.dataAutomationId}-input`)}
        aria-label={data.label}
        label={data.placeholder}
        value={text}
        onChangeText={type}
        disabled={data.isDisabled}
        maxLength={100}
      />
      {isSearching && <Spinner size="small" />}
      {suggestions.length > 0 && (
        <SuggestionBox suggestions={suggestions} onChoose={choose} onEnterAddress={enterAddress} />
      )}
      {hasNoResults && !isTemporary && <NoResults onEnterAddress={enterAddress} onSearchAgain={searchAgain} />}
    </FieldFrame>
  )
}
