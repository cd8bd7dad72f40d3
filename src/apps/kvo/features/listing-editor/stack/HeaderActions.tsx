import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import type { View } from 'react-native'
import { COUNTRY, Countries } from '../../../base/constants/build'
import { NOOP } from '../../../base/constants/common'
import { useAlertDialog } from '../../../base/contexts/useAlertDialog'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { BackButton } from '../../../kit/header/BackButton'
import { HeaderRightButton } from '../../../kit/header/HeaderRightButton'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { useTell } from '../../../kit/message/useTell'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { Screen } from '../model/Screen'
import { useMutateSyncCrossListing } from '../summary/cross-listing/useMutateSyncCrossListing'
import { useListingCard } from '../summary/useListingCard'
import { useSummaryListing } from '../summary/useSummaryListing'
import { useSaveListing } from './useSaveListing'

/** Saves the listing or, on the summary, offers what else can be done to it. */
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
  const { card } = useListingCard()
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
  const { card } = useListingCard()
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
  const { editListing: editor } = useStore()
  const { formatMessage } = useLocalize()
  const { colors } = useTheme()
  const tell = useTell()
  const dialog = useAlertDialog()
  const { save } = useSaveListing()
  const { readCard } = useListingCard()
  const { syncCrossListing } = useMutateSyncCrossListing(editor.originalListing.id)
  const step = editor.getScreen(Screen.Summary)
  const mayHaveCopy = COUNTRY === Countries.My && editor.isListingActive
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each listing
  useEffect(() => {
    if (mayHaveCopy && !step.card) void readCard()
  }, [mayHaveCopy])

  const saveAlone = () => {
    step.handleEnablePostOnSbo(false)
    const { save: own } = editor.opening.opened
    void Promise.resolve(own ? own() : save()).catch(NOOP)
  }
  const updateCopy = async () => {
    const isUpdated = await syncCrossListing()
    if (isUpdated) return
    tell(formatMessage({ id: isUpdated === false ? 'cross_listing.update_failed' : 'cross_listing.update_unknown' }))
  }
  const press = async () => {
    const { opening } = editor
    // Without its card, nobody knows whether there is a copy, which would keep what is changed here.
    if (mayHaveCopy && !step.card) await editor.cover(readCard())
    if (opening.isOver) return
    if (mayHaveCopy && !step.card) {
      return save(NOOP, false, () => tell(formatMessage({ id: 'cross_listing.update_unknown' }))).catch(NOOP)
    }
    if (!step.card?.isSboCrossListed) return saveAlone()
    dialog.show({
      title: formatMessage({ id: 'cross_listing.update_on_sbo_alert_title' }),
      description: formatMessage({ id: 'cross_listing.update_on_sbo_alert_description' }),
      buttons: [
        {
          text: formatMessage({ id: 'cross_listing.update_on_sbo_alert_decline' }),
          textStyle: { color: colors.textSecondary },
          onPress: saveAlone
        },
        {
          text: formatMessage({ id: 'cross_listing.update_on_sbo_alert_confirm' }),
          onPress: () => void save(NOOP, false, () => void updateCopy()).catch(NOOP)
        }
      ],
      configs: { buttons: { isNotUppercase: true } }
    })
  }
  return <HeaderRightButton id="save-cta" title={formatMessage({ id: 'common.save' })} onPress={() => void press()} />
})
