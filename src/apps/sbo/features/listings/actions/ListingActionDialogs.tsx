import { translate } from '../../../base/texts/translate'
import { DescriptionLengthError } from '../../../kit/message/DescriptionLengthError'
import { Progress } from '../../../kit/progress/Progress'
import type { ListingActions } from './useListingActions'

/** Covers the screen while an action is running, and shows why a listing couldn't be copied. */
export function ListingActionDialogs({ actions }: { actions: ListingActions }) {
  const { isRunning, descriptionErrors, dismissDescriptionErrors, editDescription } = actions
  return (
    <>
      <Progress.Dialog visible={isRunning} />
      <DescriptionLengthError
        isVisible={descriptionErrors.length > 0}
        errors={descriptionErrors}
        action={translate('copy_this_listing')}
        editButtonOnPress={editDescription}
        cancelButtonOnPress={dismissDescriptionErrors}
      />
    </>
  )
}
