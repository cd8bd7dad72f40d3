import { examples } from '@vimble/catalogue/Examples'
import { StyleSheet, View } from 'react-native'
import { Sample } from '../examples/Sample'
import type { GlyphName } from '../icons/GlyphName'
import { Icon } from '../icons/Icon'
import selection from '../icons/selection.json'
import { IMAGES } from '../images/IMAGES'
import { Image } from '../images/Image'
import { Text } from '../text/Text'
import { Colors } from './Colors'
import { Fonts } from './Fonts'

export default examples('Sembrio: styles', { core: {} }, () => ({
  Images: (
    <Sample>
      <Image source={IMAGES.brandingLogo} style={styles.logo} />
      <Image source={IMAGES.landing} style={styles.landing} />
    </Sample>
  ),
  Icons: (
    <Sample>
      <View style={styles.row}>
        {selection.icons.map(({ properties: { name } }) => (
          <View key={name} style={styles.icon}>
            <Icon iconName={name as GlyphName} style={{ color: Colors.text }} />
            <Text numberOfLines={2} style={styles.name}>
              {name}
            </Text>
          </View>
        ))}
      </View>
    </Sample>
  ),
  'Text styles': (
    <Sample>
      {Object.entries(Fonts).map(([name, style]) => (
        <Text key={name} style={style}>
          {name}: Two homes near the park
        </Text>
      ))}
    </Sample>
  ),
  Colours: (
    <Sample>
      <View style={styles.row}>
        {Object.entries(Colors).map(([name, backgroundColor]) => (
          <View key={name} style={styles.icon}>
            <View style={[styles.colour, { backgroundColor }]} />
            <Text numberOfLines={2} style={styles.name}>
              {name}
            </Text>
          </View>
        ))}
      </View>
    </Sample>
  )
}))

const styles = StyleSheet.create({
  logo: { width: 139, height: 34 },
  landing: { width: '100%', aspectRatio: 4 / 3 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  icon: { width: 72, alignItems: 'center', gap: 4 },
  name: { ...Fonts.weight300_12, textAlign: 'center' },
  colour: { width: 48, height: 24, borderWidth: 1, borderColor: Colors.divider }
})
