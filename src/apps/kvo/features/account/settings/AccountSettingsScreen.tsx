import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { ScrollView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { COUNTRY, isInternal, SupportedLocales } from '../../../base/constants/build'
import { isInAppPurchaseEnabled } from '../../../base/constants/creditPackages'
import { LOCALIZATION_CONFIG } from '../../../base/constants/localization'
import { BUY_AD_CREDITS, CHANGE_LANGUAGE, DEBUG_MODE, EDIT_PROFILE } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { numberWithCommas } from '../../../base/formats/numbers'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { ItemMenu } from '../../../kit/choice/ItemMenu'
import { Line } from '../../../kit/Line'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { AdCreditBalance } from './AdCreditBalance'

const languages = { [SupportedLocales.En]: 'EN', [SupportedLocales.Th]: 'ไทย' }

export const AccountSettingsScreen = observer(() => {
  const { balanceCredit, inAppPurchase, profile } = useStore()
  const navigation = useNavigation<ScreenNavigation>()
  const { accountSettingStyle: styles } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const { data: credits } = balanceCredit

  useFocusEffect(
    useCallback(() => {
      // Send the receipts of unfinished purchases again, which also reloads the credits.
      if (inAppPurchase.paymentNotificationFailure) void inAppPurchase.deliverUnfinished()
      void balanceCredit.getAvailableCredit()
    }, [balanceCredit, inAppPurchase])
  )

  return (
    <ScrollView style={styles.container} contentContainerStyle={{ paddingBottom: bottom + 16 }}>
      <ItemMenu
        id="account-settings-profile"
        title={formatMessage({ id: 'more.edit_profile' })}
        showNextIndicator
        onPress={() => navigation.navigate(EDIT_PROFILE)}
      />
      <AdCreditBalance
        balanceCredit={credits === undefined ? '-' : numberWithCommas(credits)}
        showTopUpNow={isInAppPurchaseEnabled(profile.profileData.webUser?.accountRule?.code, COUNTRY)}
        onPress={() => navigation.navigate(BUY_AD_CREDITS)}
      />
      {LOCALIZATION_CONFIG.supported.length > 1 && (
        <>
          <Line />
          <ItemMenu
            id="account-settings-language"
            title={formatMessage({ id: 'more.language' })}
            subDescription={languages[locale]}
            showNextIndicator
            onPress={() => navigation.navigate(CHANGE_LANGUAGE)}
          />
        </>
      )}
      {isInternal && (
        <>
          <Line />
          <ItemMenu
            id="account-settings-debug"
            title={formatMessage({ id: 'accountsettings.debug' })}
            showNextIndicator
            onPress={() => navigation.navigate(DEBUG_MODE)}
          />
        </>
      )}
    </ScrollView>
  )
})
