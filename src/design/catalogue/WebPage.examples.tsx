import { WebPage } from '@platform/web-pages/WebPage'
import type { WebPageHandle } from '@platform/web-pages/WebPageProps'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '../packages/core'
import { Button } from '../packages/core/Button'
import { examples } from './Examples'

/** A page that tries to read the app's data, and reports what it got. */
const probingPage = `<p>A text with <a href="https://example.com" target="_blank">a link</a></p><script>
  const got = []
  for (const reach of [() => localStorage.length, () => document.cookie, () => parent.document.title, () => top.localStorage]) {
    try { got.push(String(reach())) } catch (error) { got.push(error.name) }
  }
  parent.postMessage(got.join(', '), '*')
</script>`

export default examples('Web page', { core: {} }, () => ({
  'A text': () => {
    const [message, setMessage] = useState('')
    return (
      <View>
        <WebPage source={{ html: probingPage }} title="A text" onMessage={setMessage} style={styles.page} />
        <Text typography="body/s">It got: {message}</Text>
      </View>
    )
  },
  'A page of others': () => {
    const [messages, setMessages] = useState<string[]>([])
    const page = useRef<WebPageHandle>(null)
    return (
      <View style={styles.column}>
        <WebPage
          ref={page}
          source={{ uri: 'https://example.com/' }}
          title="A page of others"
          onMessage={message => setMessages(before => [...before, message])}
          style={styles.page}
        />
        <Button onPress={() => page.current?.send('handleWebviewMessage', { action: 'updateListingsFilters' })}>
          <Button.Text>Send</Button.Text>
        </Button>
        <Button onPress={() => page.current?.reload()}>
          <Button.Text>Reload</Button.Text>
        </Button>
        <Text typography="body/s">It said: {messages.join(', ')}</Text>
      </View>
    )
  },
  'The app itself': () => {
    const [isRefused, setRefused] = useState(false)
    return (
      <View>
        <WebPage source={{ uri: window.location.href }} title="The app" onError={() => setRefused(true)} />
        <Text typography="body/s">{isRefused ? 'Refused' : 'Shown'}</Text>
      </View>
    )
  }
}))

const styles = StyleSheet.create({ page: { height: 120 }, column: { gap: 8 } })
