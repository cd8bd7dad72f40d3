import { useAtomValue } from 'jotai'
import { useState } from 'react'
import { EditScreenWrapper } from '../../frame/EditScreenWrapper'
import { useSave } from '../../frame/useSave'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { EditJobTitleForm } from './EditJobTitleForm'
import { editProfileDataUIAtom, setJobTitleAtoms } from './jobTitleAtoms'

export function ChangeJobTitle() {
  const t = useAgentsTranslation()
  const { jobTitle: saved, agencyName, agentLicenceId, agencyLicenceId } = useAtomValue(editProfileDataUIAtom)
  const [jobTitle, setJobTitle] = useState(saved)
  const save = useSave(setJobTitleAtoms)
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
