import { injectViewId } from '@platform/react/injectViewId'
import { PulsingView } from '@vimble/placeholder/PulsingView'
import { useWindowDimensions, View } from 'react-native'
import { useTheme } from '../../../kit/theme'

export function RankPrmoptLoader() {
  const { colors } = useTheme()
  const width = useWindowDimensions().width * 0.8
  const bars = [
    { left: 0, top: 5, width: 40, height: 16 },
    { left: 0, top: 25, width: 180, height: 14 },
    { left: width * 0.75, top: 15, width: 96, height: 16 }
  ]
  return (
    <PulsingView
      {...injectViewId('rank-prompt-loader')}
      isGlowing
      to={1}
      style={{ width, maxWidth: '100%', height: 46, overflow: 'hidden' }}
    >
      {bars.map(bar => (
        <View
          key={bar.top}
          style={{ ...bar, position: 'absolute', borderRadius: 4, backgroundColor: colors.placeholderBackground }}
        />
      ))}
    </PulsingView>
  )
}
