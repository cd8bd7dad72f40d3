/*
 * Tries out picking photos and documents and sharing a file, with one button per task. Each task
 * is an async function that resolves to a line of text, and the component around it shows that
 * line or the error below the button.
 */
import { pickDocuments } from '@platform/files/pickDocuments'
import { shareFile, storeFile } from '@platform/files/shareFile'
import { photoLibrary } from '@platform/photos/photoLibrary'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '../packages/core'
import { Button } from '../packages/core/Button'
import { examples } from './Examples'

const task = (label: string, run: () => Promise<string>) =>
  function Task() {
    const [outcome, setOutcome] = useState('')
    return (
      <View style={styles.column}>
        <Button onPress={() => run().then(setOutcome, error => setOutcome(String(error)))}>
          <Button.Text>{label}</Button.Text>
        </Button>
        <Text typography="body/s">{outcome}</Text>
      </View>
    )
  }

export default examples('Files', { core: {} }, () => ({
  Photos: task('Choose up to two', async () => {
    // Two picked photos give a line such as `a.jpg, b.jpg; left out: 0`. Without any, the joined
    // names are empty and `none` takes their place.
    const { media, leftOut } = await photoLibrary.pick({ limit: 2 })
    return `${media.map(({ fileName }) => fileName).join(', ') || 'none'}; left out: ${leftOut}`
  }),
  'No room left': task('Choose', async () => `chosen: ${(await photoLibrary.pick({ limit: 0 })).media.length}`),
  Documents: task('Choose', async () => {
    const files = await pickDocuments({ types: ['application/pdf'] })
    return files.map(({ name }) => name).join(', ') || 'none'
  }),
  Share: task('Share', async () => {
    // The file has to be stored first, because `shareFile` takes what `storeFile` resolves to.
    // `btoa` passes the content as Base64.
    await shareFile(await storeFile({ name: 'R/2026/7.txt', type: 'text/plain', content: btoa('Receipt') }))
    return 'Shared'
  })
}))

const styles = StyleSheet.create({ column: { gap: 8 } })
