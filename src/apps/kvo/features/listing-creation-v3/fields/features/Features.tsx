import { injectViewId } from '@platform/react/injectViewId'
import { PlusAddSmallOutline } from '@vimble/icons/PlusAddSmallOutline'
import { Text, useVimble } from '@vimble/packages/listing-creation'
import { Button } from '@vimble/packages/listing-creation/Button'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { ListingFeature } from '../../store/ListingData'
import type { Option } from '../../store/ReferenceData'
import { ChipGroup } from './ChipGroup'
import { FeaturesModal } from './FeaturesModal'

interface FeaturesProps {
  /** The available features, in groups. */
  children: readonly Option[]
  /** All features of the listing, including those that other fields have added. */
  fieldValues: readonly ListingFeature[]
  label: string
  /** ID of this field. Features selected in it are stored with this ID as their `source`. */
  id: string
  placeholder?: string
  title?: string
  description: string
  suggestions: readonly string[]
  optionsFlatMap: ReadonlyMap<string, string>
  disabled?: boolean
  /** Called with the codes of all features selected in this field. */
  updateStore: (codes: string[]) => void
}

/** Chips for the most common features, and a button that opens the full list. */
export function Features(props: FeaturesProps) {
  const { children, fieldValues, label, id, placeholder, title, description, disabled, updateStore } = props
  const { suggestions, optionsFlatMap } = props
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const [isOpen, setOpen] = useState(false)
  const chosen = fieldValues.filter(({ source }) => source === id)
  const selected = chosen.map(({ code }) => code)
  // Deselected chips stay visible, so that they can be selected again.
  const [extra, setExtra] = useState<readonly string[]>(selected)
  const shown = [...new Set([...suggestions, ...extra, ...selected])]
  const textOf = (code: string) => optionsFlatMap.get(code) ?? chosen.find(each => each.code === code)?.description

  function handleSave(codes: string[]) {
    setExtra(codes)
    setOpen(false)
    updateStore(codes)
  }
  return (
    <View {...injectViewId(`${id}-features`)} style={{ gap: spacing('x4') }}>
      <View style={{ gap: spacing('x2') }}>
        {title && <Text typography="label/s">{title}</Text>}
        <Text typography="body/xs">{description}</Text>
      </View>
      <ChipGroup
        label={label}
        items={shown.flatMap(code => {
          const text = textOf(code)
          return text ? { id: code, text } : []
        })}
        selectedItems={selected}
        disabled={disabled}
        dataAutomationId={id}
        onChipPress={updateStore}
      />
      <Button
        {...injectViewId(`${id}-show-more`)}
        type="secondary"
        small
        disabled={disabled}
        onPress={() => setOpen(true)}
        style={styles.more}
      >
        <Button.Icon>
          <PlusAddSmallOutline />
        </Button.Icon>
        <Button.Text>{formatMessage({ id: 'common.show_more' })}</Button.Text>
      </Button>
      {isOpen && (
        <FeaturesModal
          data={children}
          label={label}
          dataAutomationId={id}
          placeholder={placeholder}
          selectedOptions={selected}
          onSave={handleSave}
          onClose={() => setOpen(false)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ more: { alignSelf: 'flex-start' } })
