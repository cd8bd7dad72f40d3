import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { postedListingSubject } from '@core/host-bridge/hostBridge'
import { useStay } from '@core/navigation/useStay'
import { useEffectEvent } from '@platform/useEffectEvent'
import { useNavigation, useRoute } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import { Text } from '@vimble/packages/listing-creation'
import { Button } from '@vimble/packages/listing-creation/Button'
import { VimbleCompactModal } from '@vimble/packages/listing-creation/VimbleCompactModal'
import { atom, useAtomValue, useSetAtom } from 'jotai'
import { useEffect, useState } from 'react'
import { UnansweredUpdateError, UnreadListingError } from '../../draft/sections/SavedListingRepository'
import { settleEditsAtom } from '../../fields/edits'
import { isUploadingAtom } from '../../gallery/uploads/uploadBatches'
import { useTexts } from '../../texts/useTexts'
import { LoaderOverlay } from '../frame/LoaderOverlay'
import { listingCreationAlertAtom, saveListingErrorAtom } from '../frame/stepAlertAtoms'
import { goToStepAtom } from '../goToStep'
import { validationActionsAtom } from '../header/headerAtoms'
import { askIsHeldAtom, exitAtom, leaveFlowAtom } from '../leaving/exitAtoms'
import { isActiveListingAtom, otherMarketplaceAtom } from '../listingAtoms'
import { Screen } from '../Screen'
import { fieldsVisibilityAtom } from '../visibilityAtoms'
import { type SaveOptions, UnansweredCreateError } from './SaveListingUseCase'
import { isSavingAtom, triggerSaveListingAtom } from './saveAtoms'
import { saveFailureText } from './saveFailureText'
import { answerSecondTextsAtom, isAddressElsewhereAtom, secondTextsAtom } from './secondTexts'

interface SaveListingParams {
  /** The step that needs the listing on the server. */
  destination: Screen
  /** The agent leaves the flow instead. */
  isLeaving?: boolean
}

/** Buyers see at once what is saved of a live listing. Gives the first step that the agent has spoilt. */
const checkAtom = atom(null, async (get, set) => {
  await set(settleEditsAtom)
  return get(isActiveListingAtom) ? (await set(validationActionsAtom)).spoilt : undefined
})

const readSecondTextsAtom = atom(null, get => get(secondTextsAtom))

const sendAtom = atom(null, (get, set, options?: SaveOptions) =>
  set(triggerSaveListingAtom, get(fieldsVisibilityAtom), options)
)

/** Dims the step below while the draft is sent, and goes on from there. Until then, Back takes the agent out of it. */
export function SaveListing() {
  const t = useTexts()
  const navigation = useNavigation<NativeStackNavigationProp<Record<string, object | undefined>>>()
  const { destination, isLeaving } = useRoute().params as SaveListingParams
  const check = useSetAtom(checkAtom)
  const send = useSetAtom(sendAtom)
  const setError = useSetAtom(saveListingErrorAtom)
  const setAlert = useSetAtom(listingCreationAlertAtom)
  const goToStep = useSetAtom(goToStepAtom)
  const leave = useSetAtom(leaveFlowAtom)
  const isUploading = useAtomValue(isUploadingAtom)
  const isAsked = useAtomValue(exitAtom)?.state === 'asked'
  const isSaving = useAtomValue(isSavingAtom)
  const { market, isThere } = useAtomValue(otherMarketplaceAtom)
  const isAddressThere = useAtomValue(isAddressElsewhereAtom)
  const readSecondTexts = useSetAtom(readSecondTextsAtom)
  const answerSecondTexts = useSetAtom(answerSecondTextsAtom)
  const [stage, setStage] = useState<'checking' | 'asking' | 'waiting' | 'saving'>('checking')
  const [isUnanswered, setUnanswered] = useState(false)
  const [next, setNext] = useState<{ go: () => void }>()

  useStay(isSaving, useSetAtom(askIsHeldAtom))
  // An agent who is asked whether to leave without saving has not answered yet.
  if (stage === 'waiting' && !isUploading && !isAsked) setStage('saving')

  useEffect(() => {
    if (isSaving || !next) return
    setNext(undefined)
    next.go()
  }, [isSaving, next])

  function goBack() {
    if (navigation.getState().index > 0) navigation.goBack()
    else goToStep(Screen.Description, { from: Screen.SaveListing })
  }

  const tell = (title: string, description: string, color = 'orange') =>
    setAlert({ isVisible: true, title, description, color })

  function tellFailure(exception: unknown) {
    if (exception instanceof UnansweredUpdateError) {
      tell(t('update_unanswered_title'), t('update_unanswered_description'))
    } else if (exception instanceof UnreadListingError) {
      tell(t('created_unread_title'), t('created_unread_description'))
    } else setError(saveFailureText(exception, t))
  }

  function leaveSaved({ listingId, statusCode }: ListingCreationEntity, areTextsKept: boolean) {
    leave()
    const isDraft = (statusCode ?? ListingStatus.Draft) === ListingStatus.Draft
    const saved = t(isDraft ? 'saved_in_drafts' : 'preview_success_save')
    const description = areTextsKept ? t('saved_second_texts_kept', { saved, market }) : saved
    const alert = { color: 'green', description }
    postedListingSubject.next({ listingId: String(listingId ?? ''), alert, asksForFeedback: false })
  }

  async function save(options?: SaveOptions) {
    setUnanswered(false)
    const secondTexts = readSecondTexts()
    const areTextsKept = isThere && secondTexts === 'kept'
    const saved = await send({ ...options, areSecondTextsWritten: secondTexts === 'written' })
    if (saved.status === 'success') {
      const go = () => {
        if (isLeaving) return leaveSaved(saved.data, areTextsKept)
        if (areTextsKept) tell(t('second_texts_kept', { market }), t('second_texts_kept_description'), 'gray')
        goToStep(destination, { from: Screen.SaveListing })
      }
      return setNext({ go })
    }
    const exception = saved.status === 'failure' ? saved.exception : undefined
    if (exception instanceof UnansweredCreateError) return setUnanswered(true)
    const go = () => {
      tellFailure(exception)
      goBack()
    }
    setNext({ go })
  }

  async function begin() {
    const spoilt = await check()
    if (!spoilt) return setStage(readSecondTexts() === 'asked' ? 'asking' : 'waiting')
    const go = () => {
      const step = spoilt.title
      setAlert({ isVisible: true, description: t('missing_required_fields_description', { step: t(step) }), step })
      goToStep(spoilt.screen, { from: Screen.SaveListing })
    }
    setNext({ go })
  }

  function answer(way: 'written' | 'kept') {
    answerSecondTexts(way)
    setStage('waiting')
  }

  const start = useEffectEvent(begin)
  useEffect(() => void start(), [])
  const isDue = stage === 'saving'
  const saveOnce = useEffectEvent(() => save())
  useEffect(() => void (isDue && saveOnce()), [isDue])

  return (
    <>
      {!isUnanswered && stage !== 'asking' && (
        <LoaderOverlay text={t(isDue || !isUploading ? 'saving' : 'waiting_for_uploads')}>
          {stage === 'waiting' && (
            <Button type="light" small onPress={goBack}>
              <Button.Text>{t('back')}</Button.Text>
            </Button>
          )}
        </LoaderOverlay>
      )}
      <VimbleCompactModal
        isVisible={stage === 'asking'}
        headline={t('second_texts_title', { market })}
        dataAutomationId="second-texts"
        onClose={goBack}
        onBackdropPress={goBack}
      >
        <VimbleCompactModal.Body>
          <Text typography="body/s">{t(isAddressThere ? 'second_texts_address' : 'second_texts_description')}</Text>
        </VimbleCompactModal.Body>
        <VimbleCompactModal.Footer
          primaryLabel={t('second_texts_write')}
          secondaryLabel={t('second_texts_keep')}
          onPressPrimary={() => answer('written')}
          onPressSecondary={() => answer('kept')}
        />
      </VimbleCompactModal>
      <VimbleCompactModal
        isVisible={isUnanswered}
        headline={t('save_unanswered_title')}
        dataAutomationId="save-unanswered"
        onClose={goBack}
        onBackdropPress={goBack}
      >
        <VimbleCompactModal.Body>
          <Text typography="body/s">{t('save_unanswered_description')}</Text>
        </VimbleCompactModal.Body>
        <VimbleCompactModal.Footer
          primaryLabel={t('save_again')}
          secondaryLabel={t('not_now')}
          onPressPrimary={() => save({ isSentAgain: true })}
          onPressSecondary={goBack}
        />
      </VimbleCompactModal>
    </>
  )
}
