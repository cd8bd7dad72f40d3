import { useAppContext } from '../../base/app-context/AppContext'
import { translate } from '../../base/texts/translate'
import { DrawerGroup } from '../../kit/menu/DrawerGroup'
import { SubDrawerItem } from '../../kit/menu/SubDrawerItem'
import { useOpenOutside } from '../../kit/menu/useOpenOutside'

export function Legal() {
  const { privacyPolicy, termsAndConditions } = useAppContext().urls
  const open = useOpenOutside()
  return (
    <DrawerGroup title={translate('terms_and_policies')} iconStart="legal">
      <SubDrawerItem title={translate('privacy_policy')} onPress={() => open(privacyPolicy)} />
      <SubDrawerItem title={translate('terms_and_conditions')} onPress={() => open(termsAndConditions)} />
    </DrawerGroup>
  )
}
