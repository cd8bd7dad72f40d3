import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import type { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { BackButton } from '../../../kit/header/BackButton'
import { HeaderRightButton } from '../../../kit/header/HeaderRightButton'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { useStore } from '../../../stores/StoreProvider'
import { Screen } from '../model/Screen'
import { useManagedListing } from '../summary/useManagedListing'
import { useSummaryListing } from '../summary/useSummaryListing'
import { useSaveWithCopy } from './useSaveWithCopy'

/** The save button or, on the summary, other actions for the listing. */
export const HeaderActions = observer(function HeaderActions({ step }: { step: Screen }) {
  const { editListing: editor } = useStore()
  const { id } = editor.originalListing
  if (!id) return null
  if (step !== Screen.Summary) return <SaveButton />
  if (editor.isListingActive) return <MoreButton />
  return editor.isListingDraft || editor.isListingPasting ? <DeleteButton /> : <SaveButton />
})

const DeleteButton = observer(function DeleteButton() {
  const { formatMessage } = useLocalize()
  const { card } = useManagedListing()
  const { trash } = useSummaryListing()
  const { isBusy } = useStore().editListing.getScreen(Screen.Summary)
  return (
    <BackButton
      id="delete-cta"
      icon={IconDorvelle.icons.Trash}
      accessibilityLabel={formatMessage({ id: 'common.delete' })}
      disabled={!card || isBusy}
      onPress={() => card && trash(card)}
    />
  )
})

const MoreButton = observer(function MoreButton() {
  const { formatMessage } = useLocalize()
  const { card } = useManagedListing()
  const { menuMoreOptions } = useSummaryListing()
  const { isBusy } = useStore().editListing.getScreen(Screen.Summary)
  const button = useRef<View>(null)
  return (
    <BackButton
      ref={button}
      id="more-cta"
      icon={IconDorvelle.icons.DotsMore}
      accessibilityLabel={formatMessage({ id: 'edit_listings.more_options' })}
      disabled={!card || isBusy}
      onPress={() => card && menuMoreOptions(button.current, card)}
    />
  )
})

const SaveButton = observer(function SaveButton() {
  const { formatMessage } = useLocalize()
  const { saveEverywhere } = useSaveWithCopy()
  return <HeaderRightButton id="save-cta" title={formatMessage({ id: 'common.save' })} onPress={saveEverywhere} />
})
