import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import type { ScreenNavigation } from '../../base/navigation/Routes'
import { ItemMenu } from '../../kit/choice/ItemMenu'
import { useGeneralMenu } from './useGeneralMenu'
import { useRewardsRow } from './useRewardsRow'

/** Menu of the agent's account. */
export const Menu = observer(() => {
  const navigation = useNavigation<ScreenNavigation>()
  const rewards = useRewardsRow(navigation)
  const menu = useGeneralMenu(navigation)
  return (
    <>
      {rewards}
      {menu.map(({ id, title, tag, value, onPress }) => (
        <ItemMenu
          key={id}
          id={id}
          title={title}
          tag={tag}
          showTag={!!tag}
          subDescription={value}
          showNextIndicator
          onPress={onPress}
        />
      ))}
    </>
  )
})
