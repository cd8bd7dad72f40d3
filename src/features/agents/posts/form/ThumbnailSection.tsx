import { LoadingIndicator } from '@core/result-screens/LoadingIndicator'
import { Surface, Text, useVimble } from '@vimble/packages/agent-profile'
import { useAtomValue, useSetAtom } from 'jotai'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { EditButton } from '../../frame/EditButton'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { ErrorOverlay } from './ErrorOverlay'
import { moderationAtom } from './moderationAtoms'
import { checkPostFileAtom, postFormAtom } from './postFormAtoms'

interface ThumbnailSectionProps {
  title: string
  /** Opens the picker, so that the agent can replace the file. */
  pick: () => void
  children: ReactNode
}

/** The post's image or document, with the result of its moderation. */
export function ThumbnailSection({ title, pick, children }: ThumbnailSectionProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const { media, isLocal } = useAtomValue(postFormAtom)
  const { isLoading, isSuspended, hasFailed } = useAtomValue(moderationAtom)
  const check = useSetAtom(checkPostFileAtom)
  return (
    <View style={{ gap: spacing('x3') }}>
      <Text typography="label/s">{title}</Text>
      <View>
        {children}
        {isLocal && isLoading && (
          <Surface
            backgroundColor="fill/overlay"
            testID="checking-overlay"
            style={[StyleSheet.absoluteFill, styles.waiting]}
          >
            <LoadingIndicator />
          </Surface>
        )}
        {isLocal && isSuspended && <ErrorOverlay label={t('error_media_guidelines')} />}
        {isLocal && hasFailed && <ErrorOverlay label={t('file_check_failed')} onRetry={check} />}
        {/* On top of the overlays, so that a refused file can be replaced. */}
        <EditButton label={title} isEmpty={!media} testID="post-file-button" onPress={pick} style={styles.edit} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  edit: { position: 'absolute', top: 10, right: 10 },
  waiting: { alignItems: 'center', justifyContent: 'center', borderRadius: 16 }
})
