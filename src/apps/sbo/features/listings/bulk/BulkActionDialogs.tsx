import { translate } from '../../../base/texts/translate'
import { Progress } from '../../../kit/progress/Progress'
import { BottomSheet } from '../../../kit/sheet/BottomSheet'
import { DoneDialog } from '../actions/DoneDialog'
import type { BulkActions } from './useBulkActions'

/** Bottom sheet with the bulk actions, and dialogs for their progress and results. */
export const BulkActionDialogs = ({ bulk }: { bulk: BulkActions }) => (
  <>
    <BottomSheet
      isOpen={bulk.isSheetOpen}
      title={translate('bulk_actions')}
      options={bulk.options.map(option => ({
        id: `${option.code} ${option.duration}`,
        title: option.title,
        onPress: () => bulk.onSelectBulkAction(option)
      }))}
      onClose={bulk.closeSheet}
    />
    <Progress.Dialog visible={bulk.isPerformingBulkAction} />
    {bulk.bulkActionSuccessDialog.show ? (
      <DoneDialog message={bulk.bulkActionSuccessDialog.description} onAnimationFinished={bulk.closeSuccessDialog} />
    ) : null}
  </>
)
