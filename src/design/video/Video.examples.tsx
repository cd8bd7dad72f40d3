import { StyleSheet } from 'react-native'
import { examples } from '../catalogue/Examples'
import film from './sample.mp4'
import { Video } from './Video'

const common = { source: film, 'aria-label': 'A house on wheels' }

export default examples('Video', { core: {} }, () => ({
  'With its own controls': <Video {...common} style={styles.film} muted />,
  'With simple controls': <Video {...common} style={styles.film} muted controls="simple" />,
  'Silent and without end': (
    <Video {...common} style={styles.film} muted autoPlay loop controls="none" contentFit="cover" />
  )
}))

const styles = StyleSheet.create({ film: { width: '100%', maxWidth: 400, height: 200, borderRadius: 8 } })
