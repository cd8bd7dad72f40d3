import { useLocalize } from '../../../base/contexts/useLocalize'
import { AutoRepostTabsConfig } from '../../../base/dates/autoRepost'
import { VimbleTabs } from '../../../kit/pages/VimbleTabs'
import { useTheme } from '../../../kit/theme'

interface TabBarProps {
  index: number
  onIndexChange: (index: number) => void
}

/** Tabs for Thai agents: repost by weekday, or at an interval of days. */
export function TabBar({ index, onIndexChange }: TabBarProps) {
  const { autoRepost: styles } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <VimbleTabs
      id="auto-repost-tabs"
      items={AutoRepostTabsConfig(formatMessage).map(({ title }) => ({ text: title }))}
      selectedIndex={index}
      onTabChange={onIndexChange}
      style={styles.tabs}
    />
  )
}
