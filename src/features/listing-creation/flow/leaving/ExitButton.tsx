import { CrossedLargeCloseOutline } from '@vimble/icons/CrossedLargeCloseOutline'
import { useTexts } from '../../texts/useTexts'
import { HeaderButton } from '../header/HeaderButton'
import { useExit } from './useExit'

export function ExitButton() {
  const t = useTexts()
  return <HeaderButton icon={CrossedLargeCloseOutline} label={t('exit')} onPress={useExit()} />
}
