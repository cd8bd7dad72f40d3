import { wasNeverSent } from '@core/network/mayHaveSucceeded'
import { ApolloHelper } from '../../base/errors/ApolloHelper'
import { translate } from '../../base/texts/translate'
import { isOutcomeUnknown } from '../payments/isOutcomeUnknown'

export function buildingReportErrorText(error: unknown): string {
  if (wasNeverSent(error)) return translate('error_reason_no_connection')
  return isOutcomeUnknown(error) ? translate('report_outcome_unknown') : ApolloHelper.getErrorMessage(error)
}
