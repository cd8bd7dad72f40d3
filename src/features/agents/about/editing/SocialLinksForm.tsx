import { Text, useVimble } from '@vimble/packages/agent-profile'
import { TextField } from '@vimble/packages/agent-profile/TextField'
import { useAtomValue, useSetAtom } from 'jotai'
import { View } from 'react-native'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { platformName, socialPlatforms } from '../links/socialPlatforms'
import { socialLinksAtom, socialLinksErrorsReadAtom, updateSocialLinkFieldAtom } from './draftAtoms'

export function SocialLinksForm() {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const links = useAtomValue(socialLinksAtom)
  const errors = useAtomValue(socialLinksErrorsReadAtom)
  const update = useSetAtom(updateSocialLinkFieldAtom)
  return (
    <View style={{ gap: spacing('x3') }}>
      <Text typography="label/s" role="heading">
        {t('social_links')}
      </Text>
      {socialPlatforms.map(({ key, fieldIcon: FieldIcon }) => (
        <TextField key={key} error={errors[key]}>
          <TextField.InputLayout>
            <TextField.InputLayout.Icon>
              <FieldIcon />
            </TextField.InputLayout.Icon>
            <TextField.InputLayout.Input
              testID={`social-link-input-${key}`}
              aria-label={platformName(key, t)}
              value={links[key]}
              placeholder={t(key === 'website' ? 'website_placeholder' : `${key}_profile_placeholder`)}
              autoCapitalize="none"
              autoCorrect={false}
              keyboardType="url"
              onChangeText={value => update({ platform: key, value })}
            />
          </TextField.InputLayout>
          {errors[key] && (
            <TextField.HelperLayout.HelpText testID={`social-link-error-${key}`}>
              {t('invalid_social_link_url', { social: platformName(key, t) })}
            </TextField.HelperLayout.HelpText>
          )}
        </TextField>
      ))}
    </View>
  )
}
