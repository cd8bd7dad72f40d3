import { asyncStore } from '@platform/storage/asyncStore'
import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { SCOUTVALE_FILTER_SCREEN } from '../../../base/constants/screenNames'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { useStore } from '../../../stores/StoreProvider'
import { ScoutvaleWelcomeScreen } from './ScoutvaleWelcomeScreen'

export const ScoutvaleWelcomeScreenNavigationWrapper = observer(() => {
  const { agent } = useStore()
  const navigation = useNavigation<ScreenNavigation>()

  const start = () => {
    // If this can't be saved, the introduction is shown again.
    asyncStore.setItem('@scoutvale/hasSeenIntro', 'true').catch(() => undefined)
    navigation.navigate(SCOUTVALE_FILTER_SCREEN)
  }
  return (
    <ScoutvaleWelcomeScreen
      userName={agent.authStore.data?.user?.firstName || 'Agent'}
      onGetStarted={start}
      onBackPress={() => navigation.goBack()}
    />
  )
})
