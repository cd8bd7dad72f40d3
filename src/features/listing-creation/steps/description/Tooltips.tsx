import { useTexts } from '../../texts/useTexts'
import { InfoButton } from '../frame/InfoButton'

interface TooltipsProps {
  testID: string
  /** Explanation to show instead of the tips for a good text. */
  text?: string
  isHeadline?: boolean
}

/** Button that opens an explanation of the field next to it, or tips for a good text. */
export function Tooltips({ testID, text, isHeadline = true }: TooltipsProps) {
  const t = useTexts()
  const tips = isHeadline
    ? [t('tips'), '', t('headline_tooltip_description'), '', t('good_headline_example'), t('headline_examples')]
    : [t('tips'), '', t('description_tooltip_description')]
  return <InfoButton label={t('tips')} text={text ?? tips.join('\n')} testID={testID} />
}
