import { useState } from 'react'
import { PageSection } from '../frame/PageSection'
import { hasScreen } from '../navigation/lazyScreens'
import type { Screen } from '../navigation/Screen'
import { useAgentsNavigation } from '../navigation/useAgentsNavigation'
import { IconLabelList } from '../parts/IconLabelList'
import { VimbleBottomModalWrapper } from '../parts/VimbleBottomModalWrapper'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { useProfileEvents } from '../useProfileEvents'
import { getVimbleIcon } from './getVimbleIcon'

interface StrengthsSectionProps {
  title: string
  /** Undefined if the agent's subscription package doesn't include this section. */
  strengths?: readonly { label: string; code: string }[]
  editScreen: typeof Screen.EditSkills | typeof Screen.EditSpecialisationsDetails
  editEvent: string
  buttonSize?: 'small' | 'medium'
  testID: string
}

const maxShown = 3

/** The agent's first few strengths. A bottom sheet shows all of them. */
export function StrengthsSection({
  title,
  strengths,
  editScreen,
  editEvent,
  buttonSize = 'medium',
  testID
}: StrengthsSectionProps) {
  const t = useAgentsTranslation()
  const report = useProfileEvents()
  const navigation = useAgentsNavigation()
  const [isOpen, setOpen] = useState(false)
  const items = (strengths ?? []).map(({ label, code }) => ({ label, icon: getVimbleIcon(code) }))
  const isEmpty = items.length === 0
  const canEdit = hasScreen(editScreen)
  if (isEmpty && !canEdit) return null

  const edit = () => {
    report(editEvent)
    navigation.navigate(editScreen)
  }
  return (
    <PageSection
      title={title}
      testID={testID}
      showDivider
      editBtnProps={canEdit ? { isEmpty, isLocked: !strengths, onPress: edit } : undefined}
      secondaryButton={
        items.length > maxShown
          ? { size: buttonSize, label: t('view_n_more', { n: items.length - maxShown }), onPress: () => setOpen(true) }
          : undefined
      }
    >
      {!isEmpty && <IconLabelList items={items.slice(0, maxShown)} />}
      <VimbleBottomModalWrapper
        isVisible={isOpen}
        id={`${testID}-all`}
        title={title}
        style={{ maxHeight: 640 }}
        onClosePress={() => setOpen(false)}
      >
        <IconLabelList items={items} />
      </VimbleBottomModalWrapper>
    </PageSection>
  )
}
