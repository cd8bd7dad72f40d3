import { webProps } from '@vimble/foundation/webProps'
import { ChoiceGroup, useChoiceKeys } from '@vimble/selection/controlKeys'
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { TabView } from 'react-native-tab-view'
import { Touchable } from '../../../kit/press/Touchable'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { searchTabs } from '../../../stores/leads/searchPreferences'
import { useLeadManagement } from '../../../stores/leads/useLeadManagement'
import { SuggestionsList, type SuggestionsProps } from './SuggestionsList'

const routes = searchTabs.map(key => ({ key }))

interface TabProps {
  title: string
  isActive: boolean
  onPress: () => void
}

const Tab = ({ title, isActive, onPress }: TabProps) => (
  <Touchable {...useChoiceKeys()} role="tab" aria-selected={isActive} onPress={onPress} style={styles.tab}>
    <Text style={[styles.title, isActive && styles.activeTitle]}>{title}</Text>
    <View style={[styles.mark, isActive && styles.activeMark]} />
  </Touchable>
)

/** The search results, in a tab for listings and one for enquirers. */
export function Tabs({ onSelect }: SuggestionsProps) {
  const { searchPreferences, handelchangeSearchTab } = useLeadManagement()
  const { tabIndex, tabKey } = searchPreferences
  const navigationState = useMemo(() => ({ index: tabIndex, routes }), [tabIndex])
  return (
    <TabView
      lazy
      navigationState={navigationState}
      onIndexChange={handelchangeSearchTab}
      renderTabBar={() => (
        <View role="tablist" style={styles.bar}>
          <ChoiceGroup>
            {searchTabs.map((key, index) => (
              <Tab key={key} title={key} isActive={key === tabKey} onPress={() => handelchangeSearchTab(index)} />
            ))}
          </ChoiceGroup>
        </View>
      )}
      renderScene={({ route }) => (
        // Make the hidden tab unreachable by keyboard.
        <View style={styles.page} {...webProps({ inert: route.key !== tabKey })}>
          <SuggestionsList tabKey={route.key} onSelect={onSelect} />
        </View>
      )}
    />
  )
}

const styles = StyleSheet.create({
  bar: { height: 48, flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: Colors.divider },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { ...Fonts.weight300_16, color: Colors.badgeGray },
  activeTitle: { ...Fonts.weight500_16, color: Colors.primaryBrandingColor },
  mark: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 3 },
  activeMark: { backgroundColor: Colors.primaryBrandingColor },
  page: { flex: 1 }
})
