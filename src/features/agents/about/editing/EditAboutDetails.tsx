import type { AgentProfileChanges } from '@service/marketplace-bff/AgentProfileApi'
import { useVimble } from '@vimble/packages/agent-profile'
import { useAtom, useAtomValue, useSetAtom } from 'jotai'
import { useState } from 'react'
import { EditScreenWrapper } from '../../frame/EditScreenWrapper'
import { failureTexts, isUnconfirmed } from '../../frame/failureTexts'
import { useSave } from '../../frame/useSave'
import { useToast } from '../../frame/useToast'
import { hasScreen } from '../../navigation/lazyScreens'
import { Screen } from '../../navigation/Screen'
import { useAgentsNavigation, useScreenParams } from '../../navigation/useAgentsNavigation'
import { agentProfileAtom } from '../../state/profileAtoms'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { EditType } from '../EditType'
import { platformName, socialPlatforms } from '../links/socialPlatforms'
import { buildAboutDetailsPayload } from './buildAboutDetailsPayload'
import { DescribeYourselfForm } from './DescribeYourselfForm'
import {
  descriptionAtom,
  hasValidationErrorsAtom,
  languagesAtom,
  originalDataAtom,
  resetAboutDetailsDraftAtom,
  socialLinksAtom,
  socialLinksErrorsReadAtom
} from './draftAtoms'
import { LanguagesForm } from './LanguagesForm'
import { SocialLinksForm } from './SocialLinksForm'
import { saveAboutDetailsAtoms } from './saveAboutDetailsAtoms'

/**
 * Returns which of the requested forms to show. Forms that the agent's subscription package doesn't include are hidden.
 */
function useForms() {
  const { editType } = useScreenParams(Screen.EditAboutDetails)
  const { agentLanguages, socialProfile } = useAtomValue(agentProfileAtom) ?? {}
  const isRequested = (type: EditType) => editType === type || editType === EditType.AllInfo
  // Without the screen that lists all languages, the agent can only remove languages.
  const hasLanguages = hasScreen(Screen.EditLanguages) ? agentLanguages : agentLanguages?.length
  return {
    description: isRequested(EditType.Description),
    languages: isRequested(EditType.Language) && Boolean(hasLanguages),
    socialLinks: isRequested(EditType.SocialLinks) && Boolean(socialProfile)
  }
}

/** Edits the agent's details. Validates and saves only the forms that are shown. */
export function EditAboutDetails() {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const navigation = useAgentsNavigation()
  const forms = useForms()
  const original = useAtomValue(originalDataAtom)
  const [description, setDescription] = useAtom(descriptionAtom)
  const [languages, setLanguages] = useAtom(languagesAtom)
  const socialLinks = useAtomValue(socialLinksAtom)
  const errors = useAtomValue(socialLinksErrorsReadAtom)
  const hasErrors = useAtomValue(hasValidationErrorsAtom) && forms.socialLinks
  const { showError, dismissAll } = useToast()
  const resetDraft = useSetAtom(resetAboutDetailsDraftAtom)

  const [unconfirmed, setUnconfirmed] = useState<AgentProfileChanges>({})
  const { payload, hasChanges } = buildAboutDetailsPayload({
    current: {
      description: forms.description ? description : original.description,
      languages: forms.languages ? languages : original.languages,
      socialLinks: forms.socialLinks ? socialLinks : original.socialLinks
    },
    original,
    profileLanguageIds: original.languages.map(({ id }) => id),
    unconfirmed
  })

  const save = useSave(saveAboutDetailsAtoms, {
    onSaved: () => {
      resetDraft(payload)
      if (navigation.isFocused()) navigation.goBack()
    },
    onFailed: exception => {
      if (isUnconfirmed(exception)) setUnconfirmed({ ...unconfirmed, ...payload })
    },
    describeFailure: exception => {
      const texts = failureTexts(exception)
      // Languages are saved in a separate request, so one of the two requests may have succeeded and the other failed.
      const isPartial = payload.languageIds !== undefined && Object.keys(payload).length > 1
      return isPartial && texts.message === 'failed_to_save_retry' ? { ...texts, title: 'some_not_saved' } : texts
    }
  })

  /** Names the invalid link in a toast, because its field may be out of sight. */
  const showLinkError = () => {
    const invalidPlatform = socialPlatforms.find(({ key }) => errors[key])
    dismissAll()
    if (invalidPlatform)
      showError({ title: t('invalid_social_link_url', { social: platformName(invalidPlatform.key, t) }) })
  }

  return (
    <EditScreenWrapper
      header={{ title: t('edit_about_title') }}
      footer={[
        {
          title: t('save'),
          testID: 'save-about-details',
          disabled: !hasChanges,
          onPress: () => (hasErrors ? showLinkError() : save(payload))
        }
      ]}
      style={{ gap: spacing('x6') }}
    >
      {forms.description && <DescribeYourselfForm initialValue={description} onValueChange={setDescription} />}
      {forms.languages && (
        <LanguagesForm
          languages={languages}
          onAddLanguage={hasScreen(Screen.EditLanguages) ? () => navigation.navigate(Screen.EditLanguages) : undefined}
          deleteLanguage={id => setLanguages(languages.filter(language => language.id !== id))}
        />
      )}
      {forms.socialLinks && <SocialLinksForm />}
    </EditScreenWrapper>
  )
}
