import { useTexts } from '../../../texts/useTexts'
import { RadiosField, type RadiosFieldProps } from './RadiosField'

/** A yes/no question about the unit or its sale, shown as radio buttons. */
export function YesNoRadiosField(props: Omit<RadiosFieldProps<boolean>, 'options'>) {
  const t = useTexts()
  const options = [
    { code: true, name: 'yes', description: t('yes') },
    { code: false, name: 'no', description: t('no') }
  ]
  return <RadiosField {...props} options={options} />
}
