import { settings } from '@platform/build/settings'
import { useLoadingCover } from '@platform/web-pages/useLoadingCover'
import { WebPage } from '@platform/web-pages/WebPage'
import { Spinner, Text, useVimble } from '@vimble/packages/listing-creation'
import { Button } from '@vimble/packages/listing-creation/Button'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useTexts } from '../../../texts/useTexts'

interface PreviewPageProps {
  uri: string
  /** Marketplaces only show a draft to the agent who owns it, so the page needs the agent's token. */
  accessToken: string | undefined
  marketplace: string
}

/** Only send the token over an encrypted connection, or to the sandbox on the developer's machine. */
const isSafe = (uri: string) => uri.startsWith('https://') || uri.startsWith(`${settings.sandboxUrl}/`)

/**
 * The listing's page on a marketplace. Pass the URL as `key`, so that the page reloads for a new URL, but not for a
 * renewed token.
 */
export function PreviewPage({ uri, accessToken, marketplace }: PreviewPageProps) {
  const t = useTexts()
  const padding = useVimble().spacing('x8')
  const [headers] = useState(() =>
    accessToken && isSafe(uri) ? { Authorization: `Bearer ${accessToken}` } : undefined
  )
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading')
  useLoadingCover(state === 'loading', () => setState('shown'))
  if (state === 'failed') {
    return (
      <View style={[styles.message, { padding }]}>
        <Text typography="body/s" style={styles.centred}>
          {t('preview_page_failed')}
        </Text>
        <Button type="secondary" onPress={() => setState('loading')}>
          <Button.Text>{t('try_again')}</Button.Text>
        </Button>
      </View>
    )
  }
  return (
    <ScrollView contentContainerStyle={styles.grow} style={styles.grow}>
      <WebPage
        source={{ uri }}
        title={t('preview_page_title', { marketplace })}
        onLoad={() => setState(before => (before === 'loading' ? 'shown' : before))}
        onError={() => setState('failed')}
        phone={{ headers, nestedScrollEnabled: true }}
        style={styles.page}
        testID="test-preview-page"
      />
      {state === 'loading' && (
        <View style={styles.loading} testID="test-preview-loading">
          <Spinner />
        </View>
      )}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  grow: { flexGrow: 1, flexShrink: 1 },
  page: { flex: 1, minHeight: 240 },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.9)'
  },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  centred: { textAlign: 'center' }
})
