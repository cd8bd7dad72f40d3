import { useAtom, useAtomValue } from 'jotai'
import { EditScreenWrapper } from '../../frame/EditScreenWrapper'
import { useSave } from '../../frame/useSave'
import { useAgentsNavigation } from '../../navigation/useAgentsNavigation'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { EditJobTitleForm } from './EditJobTitleForm'
import { editProfileDataUIAtom, jobTitleAtom, setJobTitleAtoms } from './jobTitleAtoms'

export function ChangeJobTitle() {
  const t = useAgentsTranslation()
  const navigation = useAgentsNavigation()
  const { agencyName, agentLicenceId, agencyLicenceId } = useAtomValue(editProfileDataUIAtom)
  const [jobTitle, setJobTitle] = useAtom(jobTitleAtom)
  const save = useSave(setJobTitleAtoms, {
    onSaved: () => {
      setJobTitle(null)
      if (navigation.isFocused()) navigation.goBack()
    }
  })
  return (
    <EditScreenWrapper
      header={{ title: t('edit_job_title') }}
      isContentScrollable={false}
      footer={[{ title: t('save'), testID: 'save-button', onPress: () => save(jobTitle) }]}
    >
      <EditJobTitleForm
        initialValues={{ jobTitle, agencyName, ceaRegistrationNo: agentLicenceId, agencyLicenseNo: agencyLicenceId }}
        onJobTitleChange={setJobTitle}
      />
    </EditScreenWrapper>
  )
}
