import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { Screen, screens } from '../model/Screen'
import { routeOf } from './steps'
import { TabBarIcon } from './TabBarIcon'

const { Display, Edit, Home, Listings } = IconDorvelle.icons

const tabs = {
  [Screen.Location]: { icon: Home, text: 'edit_listings.step_location' },
  [Screen.UnitDetails]: { icon: Edit, text: 'edit_listings.step_details' },
  [Screen.Media]: { icon: Display, text: 'edit_listings.step_media' },
  [Screen.Summary]: { icon: Listings, text: 'edit_listings.step_summary' }
} as const

/** Steps that are disabled until the listing has been saved for the first time. */
const stepsNeedingId: readonly Screen[] = [Screen.Media, Screen.Summary]

/** Tabs for the editor's steps. Steps with errors are marked. */
export const EditListingTabs = observer(function EditListingTabs({ current }: { current: Screen }) {
  const { editListing: editor } = useStore()
  const { formatMessage } = useLocalize()
  const { editListingTabs: styles } = useTheme()
  const navigation = useNavigation<ScreenNavigation>()
  const isNew = editor.pick(({ id }) => !id)
  return (
    <View role="tablist" style={styles.container}>
      {screens.map(screen => {
        const { icon, text } = tabs[screen]
        const isCurrent = screen === current
        const isLocked = isNew && stepsNeedingId.includes(screen)
        const { hasErrors } = editor.getScreen(screen)
        const style = [styles.label, isCurrent && styles.activeLabel, isLocked && styles.lockedLabel]
        const name = formatMessage({ id: text })
        return (
          <Touchable
            key={screen}
            id={`edit-listing-tab-${screen}`}
            role="tab"
            aria-selected={isCurrent}
            accessibilityLabel={hasErrors ? `${name}, ${formatMessage({ id: 'edit_listings.step_has_errors' })}` : name}
            disabled={isLocked}
            style={[styles.tab, isCurrent && styles.activeTab]}
            onPress={() => !isCurrent && navigation.navigate(routeOf[screen])}
          >
            <TabBarIcon name={icon} style={[...style, styles.icon]} />
            <Text type={Text.types.CaptionTinyBold2} numberOfLines={1} style={style}>
              {name}
            </Text>
            {hasErrors && <IconDorvelle name={IconDorvelle.icons.WarningOutlined} style={styles.mark} />}
          </Touchable>
        )
      })}
    </View>
  )
})
