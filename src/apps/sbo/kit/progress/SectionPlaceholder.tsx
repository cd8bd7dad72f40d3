import { networkState } from '@platform/network/networkState'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { translate } from '../../base/texts/translate'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'
import { Progress } from './Progress'

/** Placeholder while a screen's script loads. */
export function SectionPlaceholder() {
  const [isOffline, setOffline] = useState(false)
  useEffect(() => networkState.observe(({ isConnected }) => setOffline(isConnected === false)), [])
  return (
    <View style={styles.area}>
      {isOffline ? <Text style={styles.text}>{translate('late_screen_offline')}</Text> : <Progress />}
    </View>
  )
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  text: { ...Fonts.weight300_16, lineHeight: 24, textAlign: 'center' }
})
