import { useVimble } from '@vimble/packages/agent-profile'
import { useAtomValue } from 'jotai'
import { View } from 'react-native'
import { ExpandableButton } from '../parts/ExpandableButton'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { AddButton } from './AddButton'
import { aboutDetailsAtom } from './aboutDetailsAtom'
import { EditType } from './EditType'

interface AboutDescriptionProps {
  navigateToEditDetailsScreen: (editType: EditType) => void
}

/** The agent's description of themselves, or a button to add one. */
export function AboutDescription({ navigateToEditDetailsScreen }: AboutDescriptionProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const { aboutYou, firstName } = useAtomValue(aboutDetailsAtom)
  if (aboutYou === '') {
    return (
      <AddButton
        testID="about-add-description"
        label={t('post_description_title')}
        onPress={() => navigateToEditDetailsScreen(EditType.Description)}
        style={{ marginTop: spacing('x4') }}
      />
    )
  }
  return (
    <View testID="about-bio">
      <ExpandableButton text={aboutYou.trim()} title={t('about_details_section_title', { firstName })} />
    </View>
  )
}
