import { TextField } from '@vimble/packages/agent-profile/TextField'
import { useAtom, useAtomValue } from 'jotai'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { videoLinkAtom, videoLinkErrorAtom } from './videoLinkAtoms'

export function VideoLinkForm() {
  const t = useAgentsTranslation()
  const [link, setLink] = useAtom(videoLinkAtom)
  const error = useAtomValue(videoLinkErrorAtom)
  return (
    <TextField error={error !== ''}>
      <TextField.TitleLayout.Title>{t('video_link_label')}</TextField.TitleLayout.Title>
      <TextField.InputLayout>
        <TextField.InputLayout.Input
          testID="video-link-input"
          keyboardType="url"
          autoCapitalize="none"
          autoCorrect={false}
          placeholder={t('video_link_placeholder')}
          value={link}
          onChangeText={setLink}
        />
      </TextField.InputLayout>
      {error !== '' && (
        <TextField.HelperLayout>
          <TextField.HelperLayout.HelpText testID="video-link-error" color="text/error/primary">
            {t(error)}
          </TextField.HelperLayout.HelpText>
        </TextField.HelperLayout>
      )}
    </TextField>
  )
}
