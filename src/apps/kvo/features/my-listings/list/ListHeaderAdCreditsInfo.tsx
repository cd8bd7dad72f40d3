import { observer } from 'mobx-react-lite'
import { isSG } from '../../../base/constants/build'
import { CreditWidget } from '../../../kit/credit-widget/CreditWidget'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'

/** Shows the agent's credits above the list. */
export const ListHeaderAdCreditsInfo = observer(() => {
  const { balanceCredit, features } = useStore()
  const { listingStyle: styles } = useTheme()
  const { ad, prime } = balanceCredit
  if (!ad && !prime) return null
  const isPrimeHidden = isSG && features.data['sunset-prime-credits'] === true
  return (
    <CreditWidget
      id="credit-widget"
      adCreditInfo={ad}
      primeCreditInfo={prime}
      primeCreditVisible={!isPrimeHidden}
      containerStyle={styles.credits}
    />
  )
})
