import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { Surface, Text, useVimble } from '@vimble/packages/agent-profile'
import { Button } from '@vimble/packages/agent-profile/Button'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'

/** Loaded separately, because browsers need a large library for PDFs. */
const PdfPages = lazyComponent(async () => (await import('@platform/PdfPages')).PdfPages)

interface PdfViewerProps {
  uri?: string
  title: string
}

/** Document viewer with page numbers. */
export function PdfViewer({ uri, title }: PdfViewerProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const [shown, setShown] = useState({ page: 1, count: 0 })
  const [isBroken, setBroken] = useState(false)
  if (!uri) return null
  return (
    <Surface
      backgroundColor="fill/static/secondary"
      borderColor="border/active/secondary"
      borderWidth={1}
      borderRadius="medium"
      style={styles.box}
    >
      {isBroken ? (
        <View style={[styles.pages, styles.centred, { gap: spacing('x3'), padding: spacing('x4') }]}>
          <Text typography="body/s" color="text/static/primary" testID="pdf-unreadable" style={styles.words}>
            {t('pdf_unreadable')}
          </Text>
          <Button type="primary" size="small" testID="pdf-retry-button" onPress={() => setBroken(false)}>
            <Button.Text>{t('try_again')}</Button.Text>
          </Button>
        </View>
      ) : (
        <PdfPages
          testID="pdf-viewer"
          uri={uri}
          title={title}
          onLoad={count => setShown({ page: 1, count })}
          onPageChange={page => setShown(({ count }) => ({ page, count }))}
          onError={() => setBroken(true)}
          style={styles.pages}
        />
      )}
      <Text
        typography="caption/xs"
        color="text/static/primary"
        testID="pdf-page-number"
        style={[styles.words, { paddingVertical: spacing('x1') }]}
      >
        {shown.count > 1 ? t('pdf_page', shown) : ' '}
      </Text>
    </Surface>
  )
}

const styles = StyleSheet.create({
  box: { height: 380, overflow: 'hidden' },
  pages: { flex: 1 },
  centred: { alignItems: 'center' },
  words: { textAlign: 'center' }
})
