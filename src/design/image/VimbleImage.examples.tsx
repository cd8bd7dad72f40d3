import { StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import { VimbleImage } from './VimbleImage'

const drawn = (colour: string, label: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 90"><rect width="160" height="90" fill="${colour}"/>
    <text x="80" y="50" font-size="14" text-anchor="middle" fill="white" font-family="sans-serif">${label}</text></svg>`
  )}`
const picture = drawn('#0C59BC', 'picture')

export default examples('VimbleImage', { core: { VimbleImage } }, ({ VimbleImage }) => ({
  'Aspect ratios': (
    <View style={styles.row}>
      {(['1:1', '4:3', '16:9', '9:16'] as const).map(ratio => (
        <View key={ratio} style={styles.frame}>
          <VimbleImage src={picture} aspectRatio={ratio} objectFit="cover" shouldHaveBorderRadius />
        </View>
      ))}
    </View>
  ),
  'A failed picture with a fallback': (
    <View style={styles.frame}>
      <VimbleImage src="/missing.png" fallback={drawn('#5A6067', 'fallback')} aspectRatio="16:9" />
    </View>
  )
}))

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  frame: { width: 160 }
})
