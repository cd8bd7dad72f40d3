import { bestEffort } from '@core/network/bestEffort'
import { mayHaveSucceeded } from '@core/network/mayHaveSucceeded'
import { hasArrived } from '@core/network/unconfirmedSave'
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

/** Pauses before each check whether an update was stored, in ms. The server may still be working on it. */
const checkDelays = [0, 2000]

/**
 * Validates and saves the listing. Calls one of the callbacks, unless the editor closes first. On the details step,
 * other steps are only validated if they have changes.
 */
export async function saveListing(
  this: Editor,
  onSuccess: () => unknown = NOOP,
  onFailure: Failure = NOOP,
  onInvalid: () => unknown = NOOP,
  isLoaderKept = false
): Promise<void> {
  // Text typed from now on would be lost.
  Keyboard.dismiss()
  const { opening, currentStep } = this
  const save = async (): Promise<() => unknown> => {
    try {
      const validate = () => (currentStep === Screen.UnitDetails ? this.validateCurrentScreen() : this.validateAll())
      if (!(await validate())) return onInvalid
      // Changes made elsewhere may be invalid together with the agent's own.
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

/** Saves a listing without validating it, and loads the server's version. */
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
  // Only a full save makes up for earlier ones without a response, a change of the library doesn't.
  opening.unanswered = []
  if (opening.isOver) return
  const { id = record.id, statusCode = record.statusCode ?? ListingStatusCodes.Draft } = answer ?? {}
  // The listing is saved. If it can't be read back, show what was sent.
  const stored = { ...record, id, statusCode }
  runInAction(() => {
    editor.originalListing = stored
    editor.workingCopyListing = copyOf(stored)
    for (const screen of screens) editor.getScreen(screen).hasUnsavedData = false
  })
  const fetched = await bestEffort(editor.getNextListingInfo(stored))
  if (fetched && !opening.isOver) adopt(editor, fetched, isReplacing)
}

/** Creates a listing. After an unclear response, nothing is sent again until `Opening.mayBeCreated` is reset. */
async function create({ requests, opening }: Editor, record: ListingRecord): Promise<ListingRecord> {
  if (opening.mayBeCreated) throw new Unanswered(SaveFault.MaybeCreated)
  try {
    return await requests.create(record)
  } catch (error) {
    if (!mayHaveSucceeded(error)) throw error
    opening.mayBeCreated = true
    throw new Unanswered(SaveFault.MaybeCreated)
  }
}

/**
 * Saves the record. If the response is unclear, checks whether the server has it. `typed` is the form's state in the
 * record.
 */
export async function update(editor: Editor, record: ListingRecord, typed = record): Promise<void> {
  const { requests, opening, originalListing: before } = editor
  const isStored = async () => {
    for (const pause of checkDelays) {
      await new Promise(resolve => setTimeout(resolve, pause))
      const found = await requests.read(record).catch(NOOP)
      if (found && hasArrived(before, record, found, opening.unanswered)) return true
    }
    return false
  }
  try {
    await requests.update(record)
  } catch (error) {
    if (!mayHaveSucceeded(error)) throw error
    if (!(await isStored())) {
      opening.unanswered = [...opening.unanswered, { before, sent: record, read: before, typed }]
      throw new Unanswered(SaveFault.MaybeUpdated)
    }
  }
}
