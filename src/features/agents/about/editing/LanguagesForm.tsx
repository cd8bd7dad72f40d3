import { CrossedSmallDeleteRemoveFill } from '@vimble/icons/CrossedSmallDeleteRemoveFill'
import { PlusAddSmallFill } from '@vimble/icons/PlusAddSmallFill'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/agent-profile'
import { Button } from '@vimble/packages/agent-profile/Button'
import { Pressable, StyleSheet, View } from 'react-native'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import type { SelectedLanguage } from '../languages/selectedLanguagesAtom'

interface LanguagesFormProps {
  languages: readonly SelectedLanguage[]
  /** Without a handler, there is no add button. */
  onAddLanguage?: () => void
  deleteLanguage: (id: number) => void
}

export function LanguagesForm({ languages, onAddLanguage, deleteLanguage }: LanguagesFormProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  return (
    <View>
      <Text typography="label/s" role="heading" style={{ marginBottom: spacing('x3') }}>
        {t('languages')}
      </Text>
      {languages.length > 0 && (
        <View style={[styles.items, { gap: spacing('x4') }]}>
          {languages.map(({ id, name }) => (
            <Surface
              key={id}
              borderWidth={1}
              borderColor="border/active/primary"
              borderRadius="medium"
              style={[styles.item, { paddingVertical: spacing('x2'), paddingHorizontal: spacing('x4') }]}
            >
              <Text typography="body/xs" style={styles.name}>
                {name}
              </Text>
              <Pressable
                role="button"
                aria-label={t('remove_language', { language: name })}
                testID={`remove-language-${id}`}
                onPress={() => deleteLanguage(id)}
                style={styles.remove}
              >
                <Icon icon={CrossedSmallDeleteRemoveFill} width={20} height={20} />
              </Pressable>
            </Surface>
          ))}
        </View>
      )}
      {onAddLanguage && (
        <Button type="secondary" testID="add-language-button" onPress={onAddLanguage} style={styles.start}>
          <Button.Icon>
            <PlusAddSmallFill />
          </Button.Icon>
          <Button.Text>{t('add')}</Button.Text>
        </Button>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  items: { flexDirection: 'row', flexWrap: 'wrap', marginBottom: 10 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%' },
  name: { flexShrink: 1 },
  // Makes the touch area larger than the icon.
  remove: { padding: 10, margin: -10 },
  start: { alignSelf: 'flex-start' }
})
