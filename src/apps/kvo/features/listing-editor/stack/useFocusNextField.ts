import { Keyboard } from 'react-native'
import { useStore } from '../../../stores/StoreProvider'
import type { FieldRecord } from '../model/FieldRecord'
import type { Screen } from '../model/Screen'
import { EXCLUDED_FROM_FOCUS_NEXT, TypeOfAttributes } from '../rules/kinds'
import { findCurrentFieldIndex } from './findFields'

const shown = (fields: readonly FieldRecord[] = []) => fields.filter(({ isVisible }) => isVisible)

/** Returns the handler of the keyboard's return key, which moves the focus to the next field. */
export function useFocusNextField(screen: Screen, current: string | undefined) {
  const { editListing: editor } = useStore()

  const handleSubmitEditing = () => {
    if (!current) return Keyboard.dismiss()
    // Hidden fields can't get the focus.
    const fields = shown(editor.getScreen(screen).fields)
    const index = findCurrentFieldIndex(fields, current, EXCLUDED_FROM_FOCUS_NEXT)
    const members = shown(fields[index]?.childrens)
    const nextMember = members[findCurrentFieldIndex(members, current, EXCLUDED_FROM_FOCUS_NEXT) + 1]
    if (nextMember) return nextMember.ref.current?.focus()

    const isKnownProperty = Boolean(editor.listing.property?.id)
    const isSkipped = (field?: FieldRecord) =>
      isKnownProperty && field?.field.attributes?.includes(TypeOfAttributes.AutofocusExceptionPropertyId)
    const next = fields[index + 1]
    const target = isSkipped(next) ? fields[index + 2] : next
    if (!target) return Keyboard.dismiss()
    const first = target.childrens ? shown(target.childrens)[0] : target
    first?.ref.current?.focus()
  }
  return { handleSubmitEditing }
}
