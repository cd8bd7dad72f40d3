import { BulletedListOutline } from '@vimble/icons/BulletedListOutline'
import { Surface, Text, useVimble } from '@vimble/packages/listing-creation'
import { useSetAtom } from 'jotai'
import { StyleSheet } from 'react-native'
import { useAtomProperty } from '../../fields/useAtomProperty'
import { useTexts } from '../../texts/useTexts'
import { CreditTypeInfoButton } from '../credits/CreditTypeInfoButton'
import { ExitButton } from '../leaving/ExitButton'
import { HeaderButton } from './HeaderButton'
import { headerUIAtom, progressPanelVisibilityAtom } from './headerAtoms'
import { ProgressBar } from './ProgressBar'

function StepButton() {
  const t = useTexts()
  const setVisible = useSetAtom(progressPanelVisibilityAtom)
  return (
    <HeaderButton icon={BulletedListOutline} label={t('your_progress')} onPress={() => setVisible(shown => !shown)} />
  )
}

/** Header of all steps, also shown while the draft is loading. */
export function Header() {
  const t = useTexts()
  const { spacing } = useVimble()
  const projectName = useAtomProperty(headerUIAtom, 'projectName')
  return (
    <Surface backgroundColor="surface">
      <Surface
        style={[styles.row, { gap: spacing('x4'), paddingHorizontal: spacing('x4'), paddingVertical: spacing('x6') }]}
      >
        <StepButton />
        <Text typography="title/s" role="heading" numberOfLines={1} ellipsizeMode="tail" style={styles.title}>
          {projectName || t('create_new_listing')}
        </Text>
        <CreditTypeInfoButton />
        <ExitButton />
      </Surface>
      <ProgressBar />
    </Surface>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, title: { flex: 1 } })
