import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { FeaturedAgentTabKeys } from '../../../stores/featured-agent/keys'
import { useStore } from '../../../stores/StoreProvider'

interface ListHeaderComponentProps {
  /** Key of the section: a tab's key or, for new developments, a `NewLaunchesKey`. */
  tabKey: string
  slotsCount: number
  currentTabKey: string
}

/** Header of a section of slots. */
export const ListHeaderComponent = observer(({ tabKey, slotsCount, currentTabKey }: ListHeaderComponentProps) => {
  const { TABS } = useStore().featuredAgent.tabsConfig
  const { featuredAgentListHeaderComponent: themeStyles } = useTheme()
  const { formatMessage } = useLocalize()
  const tabOf = (key: string) => TABS.find(tab => tab.tabKey === key)
  const group = tabOf(currentTabKey)?.newLaunchresults?.find(({ key }) => key === tabKey)
  const section = currentTabKey === FeaturedAgentTabKeys.NewLaunches ? undefined : tabOf(tabKey)
  const title = group?.subtitle ?? section?.subtitleTitle
  const description = group?.description ?? section?.subtitleDescriprion
  const countTextId = group?.countTextId ?? section?.countTextId
  return (
    <View style={styles.header}>
      {title && (
        <Text id="subtitle" role="heading" type={Text.types.SubHeading} style={themeStyles.title}>
          {formatMessage({ id: title })}
        </Text>
      )}
      {description && (
        <Text id="description" type={Text.types.BodyRegular2} style={themeStyles.description}>
          {formatMessage({ id: description })}
        </Text>
      )}
      {countTextId && (
        <Text id="project-count" type={Text.types.Caption} style={themeStyles.count}>
          {formatMessage({ id: localeSingularOrMultiple(countTextId, slotsCount) }, { amount: slotsCount })}
        </Text>
      )}
    </View>
  )
})

const styles = StyleSheet.create({ header: { paddingTop: 16, paddingBottom: 8, rowGap: 2 } })
