import { mayHaveHappened } from '@core/network/mayHaveHappened'
import { soon } from '@core/network/soon'
import { hasArrived } from '@core/network/unansweredSave'
import { runInAction } from 'mobx'
import { Keyboard } from 'react-native'
import { NOOP } from '../../../base/constants/common'
import { ListingStatusCodes } from '../../../base/constants/listings'
import type { ListingRecord } from '../record/ListingRecord'
import { completeRecord, copyOf } from './completeRecord'
import type { Editor } from './Editor'
import { type Failure, reasonOf, SaveFault, Unanswered } from './failures'
import { adopt } from './reading'
import { Screen, screens } from './Screen'

/** Before each look at what became of an update: the server may still be at work. In milliseconds. */
const pauses = [0, 2000]

/**
 * Checks the listing and saves it. One of the three is called, unless the opening ends before. On the details step,
 * the others are checked only when something was changed there.
 */
export async function saveListing(
  this: Editor,
  onSuccess: () => unknown = NOOP,
  onFailure: Failure = NOOP,
  onInvalid: () => unknown = NOOP,
  isLoaderKept = false
): Promise<void> {
  // What is typed from now on would be lost.
  Keyboard.dismiss()
  const { opening, currentStep } = this
  const save = async (): Promise<() => unknown> => {
    try {
      const validate = () => (currentStep === Screen.UnitDetails ? this.validateCurrentScreen() : this.validateAll())
      if (!(await validate())) return onInvalid
      // What is new there may not go with what was typed here.
      if (this.listing.id && (await this.catchUp()) && !(await validate())) return onInvalid
      await send(this, this.workingCopyListing, true)
      return onSuccess
    } catch (error) {
      return () => onFailure(reasonOf(error))
    }
  }
  const report = await this.cover(opening.inTurn(save), !isLoaderKept)
  if (!opening.isOver) await report?.()
}

/** Sends a listing as it is, and loads what the server makes of it. */
export async function updateListingInfo(
  this: Editor,
  listing: ListingRecord,
  onSuccess: () => unknown = NOOP,
  onFailure: Failure = NOOP,
  isReplacing = false,
  isLoaderKept = false
): Promise<void> {
  const { opening } = this
  try {
    await this.cover(
      opening.inTurn(() => send(this, listing, isReplacing)),
      !isLoaderKept
    )
  } catch (error) {
    if (!opening.isOver) await onFailure(reasonOf(error))
    return
  }
  if (!opening.isOver) await onSuccess()
}

async function send(editor: Editor, listing: ListingRecord, isReplacing: boolean): Promise<void> {
  const { opening } = editor
  const record = completeRecord(listing, editor.originalListing, editor.authStore.data?.user, editor.config)
  const answer = record.id ? undefined : await create(editor, record)
  if (!answer) await update(editor, record)
  // A change of the library tells nothing of what was typed.
  opening.unanswered = []
  if (opening.isOver) return
  const { id = record.id, statusCode = record.statusCode ?? ListingStatusCodes.Draft } = answer ?? {}
  // It is stored. If it cannot be read now, what was sent is what buyers see.
  const stored = { ...record, id, statusCode }
  runInAction(() => {
    editor.originalListing = stored
    editor.workingCopyListing = copyOf(stored)
    for (const screen of screens) editor.getScreen(screen).hasUnsavedData = false
  })
  const fetched = await soon(editor.getNextListingInfo(stored))
  if (fetched && !opening.isOver) adopt(editor, fetched, isReplacing)
}

/** Nothing is sent again until `Opening.mayBeCreated` is taken back. */
async function create({ requests, opening }: Editor, record: ListingRecord): Promise<ListingRecord> {
  if (opening.mayBeCreated) throw new Unanswered(SaveFault.MaybeCreated)
  try {
    return await requests.create(record)
  } catch (error) {
    if (!mayHaveHappened(error)) throw error
    opening.mayBeCreated = true
    throw new Unanswered(SaveFault.MaybeCreated)
  }
}

/**
 * Stores the record, which holds what of the form is `typed`. An answer that does not tell what became of it is replaced by
 * what the server has then.
 */
export async function update(editor: Editor, record: ListingRecord, typed = record): Promise<void> {
  const { requests, opening, originalListing: before } = editor
  const isStored = async () => {
    for (const pause of pauses) {
      await new Promise(resolve => setTimeout(resolve, pause))
      const found = await requests.read(record).catch(NOOP)
      if (found && hasArrived(before, record, found, opening.unanswered)) return true
    }
    return false
  }
  try {
    await requests.update(record)
  } catch (error) {
    if (!mayHaveHappened(error)) throw error
    if (!(await isStored())) {
      opening.unanswered = [...opening.unanswered, { before, sent: record, read: before, typed }]
      throw new Unanswered(SaveFault.MaybeUpdated)
    }
  }
}
