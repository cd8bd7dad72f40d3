import { useVimble } from '@vimble/packages/kelvaro'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { MediaCard } from '../../kit/card/MediaCard'
import { VimbleTabs } from '../../kit/pages/VimbleTabs'
import type { MediaTab } from './content/MediaContent'

interface TabbedMediaViewerProps {
  data?: readonly MediaTab[]
  onTabChange: (index: number) => void
  selectedIndex: number
  style?: StyleProp<ViewStyle>
}

export function TabbedMediaViewer({ data = [], onTabChange, selectedIndex, style }: TabbedMediaViewerProps) {
  const { spacing } = useVimble()
  const selected = data[selectedIndex]
  if (data.length === 0) return null
  return (
    <View style={[{ gap: spacing('x4') }, style]}>
      <VimbleTabs
        id="tabbed-media"
        items={data.map(({ label }) => ({ text: label ?? 'miss label field' }))}
        selectedIndex={selectedIndex}
        onTabChange={onTabChange}
      />
      {selected && <MediaCard key={selectedIndex} {...selected.content} />}
    </View>
  )
}
