import { examples } from '@vimble/catalogue/Examples'
import { View } from 'react-native'
import { Sample } from '../examples/Sample'
import { BetaTag } from './BetaTag'
import { CountBadge } from './CountBadge'
import { DrawerGroup } from './DrawerGroup'
import { DrawerItem } from './DrawerItem'
import { SubDrawerItem } from './SubDrawerItem'

export default examples('Sembrio: menu', { core: {} }, () => ({
  Rows: (
    <Sample>
      <View>
        <DrawerItem title="Market watch" iconStart="marketwatch" />
        <CountBadge count={100} />
      </View>
      <View>
        <DrawerItem title="Quarlo" iconStart="quarlo" />
        <BetaTag />
      </View>
      <DrawerItem externalRedirection title="User guide" iconStart="user_guide" iconEnd="external_link" />
      <DrawerGroup title="Terms and policies" iconStart="legal">
        <SubDrawerItem title="Privacy policy" />
        <SubDrawerItem withoutIcon title="Notifications" />
      </DrawerGroup>
    </Sample>
  )
}))
