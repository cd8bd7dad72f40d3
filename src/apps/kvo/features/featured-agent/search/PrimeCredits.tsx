import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { FEATURED_AGENT_ACCOUNT_MANAGER } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { numberWithCommas } from '../../../base/formats/numbers'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { PrimeCreditIcon } from '../../../kit/icons/PrimeCreditIcon'
import { Loader } from '../../../kit/Loader'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'

/** Balance of prime credits. Links to the account manager if the balance is low. */
export const PrimeCredits = observer(() => {
  const { prime, creditsInfoFetchInfo } = useStore().balanceCredit
  const navigation = useNavigation<ScreenNavigation>()
  const { colors } = useTheme()
  const { formatMessage } = useLocalize()
  const { isLoading } = creditsInfoFetchInfo
  const isLow = prime?.isLowCredits === true
  return (
    <View style={styles.balance}>
      <View>
        <View style={styles.row}>
          <PrimeCreditIcon width={24} height={24} />
          {isLoading ? (
            <Loader id="prime-credits-loader" />
          ) : (
            <Text id="prime-credits" type={Text.types.BodyBold1} style={isLow && { color: colors.error }}>
              {/* Don't show 0 for a balance that couldn't be loaded. */}
              {prime ? numberWithCommas(prime.amount) : '–'}
            </Text>
          )}
          {isLow && (
            <View style={[styles.low, { backgroundColor: colors.errorSurface }]}>
              <Text id="low-indicator-text" type={Text.types.CaptionTinyBold} style={{ color: colors.error }}>
                LOW
              </Text>
            </View>
          )}
        </View>
        <Text type={Text.types.Caption}>{formatMessage({ id: 'featured_agent.prime_credits_balance' })}</Text>
      </View>
      {isLow && !isLoading && (
        <Touchable
          id="contact-account-manager"
          role="link"
          style={styles.link}
          onPress={() => navigation.navigate(FEATURED_AGENT_ACCOUNT_MANAGER, {})}
        >
          <Text type={Text.types.Button3} style={[styles.linkText, { color: colors.link }]}>
            {formatMessage({ id: 'contact_account_manager' })}
          </Text>
          <IconDorvelle name={IconDorvelle.icons.ArrowRight} style={[styles.arrow, { color: colors.link }]} />
        </Touchable>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  balance: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 6, minHeight: 28 },
  low: { borderRadius: 4, paddingHorizontal: 6, paddingVertical: 2 },
  link: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  linkText: { flexShrink: 1, textAlign: 'right' },
  arrow: { fontSize: 16 }
})
