import { Text, useVimble } from '@vimble/packages/agent-profile'
import { Button } from '@vimble/packages/agent-profile/Button'
import { TextField } from '@vimble/packages/agent-profile/TextField'
import { useAtomValue } from 'jotai'
import { StyleSheet, View } from 'react-native'
import { isValidHttpUrl } from '../../parts/links/isValidHttpUrl'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { isPostLinkValidAtom } from './postFormAtoms'
import { usePreviewGeneration } from './usePreviewGeneration'

/** Field for the link, with a button that copies the linked page's details into the post. */
export function LinkInputForm() {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const isValid = useAtomValue(isPostLinkValidAtom)
  const { link, setLink, generatePreview, isGeneratingPreview, hasFailed } = usePreviewGeneration()
  const isInvalid = !isValidHttpUrl(link)
  return (
    <View style={{ gap: spacing('x3') }}>
      <TextField error={isInvalid}>
        <TextField.TitleLayout.Title style={{ marginBottom: spacing('x2') }}>
          {t('link_title_text')}
        </TextField.TitleLayout.Title>
        <TextField.InputLayout>
          <TextField.InputLayout.Input
            testID="post-link-input"
            placeholder={t('enter_link')}
            inputMode="url"
            autoCapitalize="none"
            autoCorrect={false}
            returnKeyType="next"
            value={link}
            onChangeText={setLink}
          />
        </TextField.InputLayout>
        {isInvalid && (
          <TextField.HelperLayout>
            <TextField.HelperLayout.HelpText>{t('invalid_link')}</TextField.HelperLayout.HelpText>
          </TextField.HelperLayout>
        )}
      </TextField>
      <Button
        type="secondary"
        size="medium"
        testID="generate-preview-button"
        loading={isGeneratingPreview}
        disabled={!isValid || isGeneratingPreview}
        onPress={generatePreview}
        style={styles.start}
      >
        <Button.Text>{t('generate_preview')}</Button.Text>
      </Button>
      {hasFailed && (
        <Text typography="body/xs" color="text/active/secondary" aria-live="polite" testID="preview-failed">
          {t('preview_failed')}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ start: { alignSelf: 'flex-start' } })
