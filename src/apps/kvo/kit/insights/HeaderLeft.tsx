import { useNavigation } from '@react-navigation/native'
import { ArrowLeftOutline } from '@vimble/icons/ArrowLeftOutline'
import { useVimble } from '@vimble/packages/kelvaro'
import { RoundButton } from '@vimble/packages/kelvaro/Button'
import { useLocalize } from '../../base/contexts/useLocalize'

/** Back button in the header of insights screens. */
export function HeaderLeft() {
  const { goBack } = useNavigation()
  const { formatMessage } = useLocalize()
  const size = useVimble().spacing('x6')
  return (
    <RoundButton aria-label={formatMessage({ id: 'common.back' })} testID="header-left" onPress={goBack}>
      <ArrowLeftOutline width={size} height={size} />
    </RoundButton>
  )
}
