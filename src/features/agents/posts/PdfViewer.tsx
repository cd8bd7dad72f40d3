import { PdfPages } from '@platform/PdfPages'
import { Surface, Text, useVimble } from '@vimble/packages/agent-profile'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'

interface PdfViewerProps {
  uri?: string
  title: string
}

/** A document to leaf through. */
export function PdfViewer({ uri, title }: PdfViewerProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const [shown, setShown] = useState({ page: 1, count: 0 })
  const [broken, setBroken] = useState<string>()
  if (!uri) return null
  return (
    <View style={{ gap: spacing('x2') }}>
      <Surface
        backgroundColor="fill/static/secondary"
        borderColor="border/active/secondary"
        borderWidth={1}
        style={styles.box}
      >
        {broken === uri ? (
          <Text
            typography="body/s"
            color="text/static/primary"
            testID="pdf-unreadable"
            style={[styles.words, { padding: spacing('x4') }]}
          >
            {t('pdf_unreadable')}
          </Text>
        ) : (
          <PdfPages
            key={uri}
            testID="pdf-viewer"
            uri={uri}
            title={title}
            onLoad={count => setShown({ page: 1, count })}
            onPageChange={page => setShown(({ count }) => ({ page, count }))}
            onError={() => setBroken(uri)}
            style={styles.pages}
          />
        )}
      </Surface>
      {shown.count > 1 && (
        <Text typography="caption/xs" color="text/active/secondary" testID="pdf-page-number" style={styles.words}>
          {t('pdf_page', shown)}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { height: 380 },
  pages: { flex: 1 },
  words: { textAlign: 'center' }
})
