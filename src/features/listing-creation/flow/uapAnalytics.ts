import type { UserEntity } from '@core/database/UserEntity'
import { BuildProfile } from '@platform/build/BuildProfile'
import { CurrencyTypeCode } from '@service/dorvelle-api/adProductCodes'

/** Names of the analytics events about credits. */
export const uapAnalyticsAction = {
  clickCredit: 'click_credit',
  clickChangeCreditType: 'click_change_credit_type',
  clickTopupUc: 'click_topup_uc',
  clickConvertUc: 'click_convert_uc',
  clickCreditConversionReport: 'click_credit_conversion_report',
  selectPlatformPostingNext: 'select_platform_posting_click_next',
  previewClickPost: 'preview_click_post'
} as const

const none = 'NA'

/** Returns the agent's accounts and subscription packages by marketplace, for all events about credits. */
export function getUapAnalyticsPayload(
  user: Pick<UserEntity, 'id' | 'overlappedUserId' | 'packageInfoCode'> | null | undefined
) {
  const own = user?.id || none
  const other = user?.overlappedUserId ?? none
  const plan = user?.packageInfoCode || none
  return {
    ...(BuildProfile.current === BuildProfile.Sembrio
      ? { agent_id_kvo: other, agent_id_sbo: own, package_kvo: none, package_sbo: plan }
      : { agent_id_kvo: own, agent_id_sbo: other, package_kvo: plan, package_sbo: none }),
    device: 'android'
  }
}

export const toUapCreditType = (code: CurrencyTypeCode | null | undefined): CurrencyTypeCode =>
  code === CurrencyTypeCode.UniversalCredit ? CurrencyTypeCode.UniversalCredit : CurrencyTypeCode.AdCredit
