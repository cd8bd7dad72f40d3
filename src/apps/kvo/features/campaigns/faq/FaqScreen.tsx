import { useNavigation } from '@react-navigation/native'
import { Surface } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { Linking } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useAdCreditsFlag } from '../../../kit/slider/useAdCreditsFlag'
import { PROMOTE_LEARN_MORE_LINK } from '../../../stores/ad-products/campaignTerms'
import { useStepBack } from '../useStepBack'
import { FaqHeader } from './FaqHeader'
import { QuestionList } from './QuestionList'

async function readMore() {
  try {
    if (await Linking.canOpenURL(PROMOTE_LEARN_MORE_LINK)) await Linking.openURL(PROMOTE_LEARN_MORE_LINK)
  } catch {
    // No app can open the link.
  }
}

/** FAQ about promoted listings. */
export const FaqScreen = observer(() => {
  const navigation = useNavigation()
  const { formatMessage } = useLocalize()
  const { top, bottom } = useSafeAreaInsets()
  const suffix = useAdCreditsFlag() ? '.ac' : ''
  useStepBack()
  const questions = ([1, 2, 3, 4, 5] as const).map(id => ({
    id,
    question: formatMessage({ id: `promote_listing.faq.general.${id}.question${suffix}` }),
    answer: formatMessage({ id: `promote_listing.faq.general.${id}.answer${suffix}` })
  }))
  return (
    <Surface backgroundColor="fill/neutral/secondary" style={{ flex: 1, paddingTop: top, paddingBottom: bottom }}>
      <FaqHeader id="faq-header" onPress={navigation.goBack} />
      <QuestionList data={questions} readMorePress={PROMOTE_LEARN_MORE_LINK ? () => void readMore() : undefined} />
    </Surface>
  )
})
