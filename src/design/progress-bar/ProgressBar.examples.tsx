import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import { Text } from '../packages/core'
import { Button } from '../packages/core/Button'
import * as kelvaro from '../packages/kelvaro/ProgressBar'
import * as sharedFeatures from '../packages/shared-features/ProgressBar'

export default examples('Progress bar', { sharedFeatures, kelvaro }, ({ ProgressBar }) => ({
  'Empty, half and full': (
    <View style={styles.list}>
      {[0, 50, 100].map(percentage => (
        <ProgressBar key={percentage} percentage={percentage} />
      ))}
    </View>
  ),
  'Around its content': (
    <ProgressBar percentage={70}>
      <Text typography="caption/s" style={styles.text}>
        7 of 10 photos
      </Text>
    </ProgressBar>
  ),
  'An upload': () => {
    const [percentage, setPercentage] = useState(0)
    const isRunning = percentage > 0 && percentage < 100
    useEffect(() => {
      if (!isRunning) return
      const clock = setInterval(() => setPercentage(done => done + 1), 30)
      return () => clearInterval(clock)
    }, [isRunning])
    return (
      <View style={styles.list}>
        <ProgressBar percentage={percentage} aria-label="Upload" />
        <Button type="secondary" size="medium" onPress={() => setPercentage(1)}>
          <Button.Text>Upload</Button.Text>
        </Button>
      </View>
    )
  }
}))

const styles = StyleSheet.create({ list: { gap: 12 }, text: { paddingHorizontal: 12, paddingVertical: 4 } })
