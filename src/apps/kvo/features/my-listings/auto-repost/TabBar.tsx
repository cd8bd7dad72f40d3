import { useLocalize } from '../../../base/contexts/useLocalize'
import { AutoRepostTabsConfig } from '../../../base/dates/autoRepost'
import { VimbleTabs } from '../../../kit/pages/VimbleTabs'
import { useTheme } from '../../../kit/theme'

interface TabBarProps {
  index: number
  onIndexChange: (index: number) => void
}

/** How Thai agents have a listing reposted: by weekdays, or every so many days. */
export function TabBar({ index, onIndexChange }: TabBarProps) {
  const { autoRepost: look } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <VimbleTabs
      id="auto-repost-tabs"
      items={AutoRepostTabsConfig(formatMessage).map(({ title }) => ({ text: title }))}
      selectedIndex={index}
      onTabChange={onIndexChange}
      style={look.tabs}
    />
  )
}
