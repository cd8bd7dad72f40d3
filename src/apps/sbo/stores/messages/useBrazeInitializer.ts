import { useAppStateUtils } from '@platform/app/useAppStateUtils'
import { messaging } from '@platform/vendors/messaging'
import { useCallback, useEffect, useState } from 'react'
import { BrazeUtils, CONTENT_CARD_TYPES } from '../../base/cards/BrazeUtils'
import { CrashReporter } from '../../base/services/CrashReporter'
import { useFeatureToggle } from '../flags/useFeatureToggle'
import { useUser } from '../user/useUser'

const report = (error: unknown) => CrashReporter.reportHandledException(error)
const refresh = () => void messaging.fetchCards().catch(report)

/** Identifies the signed-in agent to Braze, and counts their unread messages. */
export function useBrazeInitializer() {
  const { brantleUserName, email } = useUser().user ?? {}
  const hasSpecialist = useFeatureToggle().featureFlag?.specialistPackage === true
  const [notificationBadge, setNotificationBadge] = useState<number>()

  useEffect(() => {
    if (brantleUserName) messaging.changeUser(brantleUserName)
    if (email) messaging.changeEmail(email).catch(report)
    const end = messaging.observeCards(cards => {
      const filter = { cards, types: [CONTENT_CARD_TYPES.general], disableSpecialist: !hasSpecialist }
      setNotificationBadge(BrazeUtils.getUnreadContentCards(BrazeUtils.filterContentCards(filter)).length)
    })
    refresh()
    return end
  }, [brantleUserName, email, hasSpecialist])
  useAppStateUtils(useCallback(refresh, []))

  return { notificationBadge, setNotificationBadge }
}
