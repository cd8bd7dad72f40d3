import { Text, useVimble } from '@vimble/packages/agent-profile'
import { TextField } from '@vimble/packages/agent-profile/TextField'
import { View } from 'react-native'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'

interface EditJobTitleFormProps {
  initialValues: { jobTitle: string; agencyName: string; ceaRegistrationNo: string; agencyLicenseNo: string }
  onJobTitleChange: (jobTitle: string) => void
}

/** Only the job title can be edited. The other fields come from the agency. */
export function EditJobTitleForm({ initialValues, onJobTitleChange }: EditJobTitleFormProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const { jobTitle, agencyName, ceaRegistrationNo, agencyLicenseNo } = initialValues
  const facts = [
    { label: t('agency'), value: agencyName },
    { label: t('agent_licence'), value: ceaRegistrationNo },
    { label: t('agency_licence'), value: agencyLicenseNo }
  ].filter(({ value }) => value !== '')
  return (
    <View style={{ flex: 1, gap: spacing('x6') }}>
      <TextField>
        <TextField.TitleLayout.Title style={{ marginBottom: spacing('x2') }}>
          {t('job_title')}
        </TextField.TitleLayout.Title>
        <TextField.InputLayout>
          <TextField.InputLayout.Input
            testID="job-title-input"
            returnKeyType="done"
            value={jobTitle}
            onChangeText={onJobTitleChange}
          />
        </TextField.InputLayout>
      </TextField>
      {facts.map(({ label, value }) => (
        <View key={label} style={{ gap: spacing('x1') }}>
          <Text typography="label/s">{label}</Text>
          <Text typography="body/s">{value}</Text>
        </View>
      ))}
    </View>
  )
}
