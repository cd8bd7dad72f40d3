import { QuarloEventLocation, useQuarloAnalytics } from '@feature/quarlo/useQuarloAnalytics'
import { openScreen } from '../../base/navigation/openScreen'
import { QUARLO_NATIVE } from '../../base/navigation/screenNames'
import { translate } from '../../base/texts/translate'
import { SubDrawerItem } from '../../kit/menu/SubDrawerItem'
import { useUser } from '../../stores/user/useUser'

export function QuarloDrawerItem() {
  const { trackEntryClick } = useQuarloAnalytics(useUser().user?.id)
  const open = () => {
    trackEntryClick(QuarloEventLocation.InsightsMenu)
    openScreen(QUARLO_NATIVE)
  }
  return <SubDrawerItem withoutIcon title={translate('quarlo')} onPress={open} />
}
