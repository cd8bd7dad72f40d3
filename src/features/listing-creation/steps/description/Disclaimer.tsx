import { BuildProfile } from '@platform/build/BuildProfile'
import { Text, useVimble } from '@vimble/packages/listing-creation'
import { useAtomValue } from 'jotai'
import { descriptionMember } from '../../fields/description/descriptionUIAtom'
import { useTexts } from '../../texts/useTexts'

/** Tells the agent that the texts will be reworded for the other marketplace. */
export function Disclaimer() {
  const t = useTexts()
  const { spacing } = useVimble()
  const market = useAtomValue(descriptionMember('buildProfile')) === BuildProfile.Malaysia ? 'Sembrio' : 'Kelvaro'
  if (!useAtomValue(descriptionMember('isDisclaimerVisible'))) return null
  return (
    <>
      <Text typography="label/s" style={{ marginTop: spacing('x4') }}>{`${t('disclaimer')}:`}</Text>
      <Text typography="label/xs">{t('disclaimer_description', { market })}</Text>
    </>
  )
}
