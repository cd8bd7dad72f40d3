import type { Foundation } from '../foundation/createFoundation'
import { webProps } from '../foundation/webProps'
import type { InputLayoutProps } from '../text-field/createInputLayout'
import type { TextFieldFamily } from '../text-field/createTextField'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { createIconArrow } from './createIconArrow'
import { createSelectFieldContent } from './createSelectFieldContent'

/** Creates the parts that all select fields share, no matter how their list is shown. */
export function createSelectParts(foundation: Foundation, { TextField, useTextField }: TextFieldFamily) {
  const { SelectFieldIconArrow, SelectFiledIconArrow } = createIconArrow(foundation, useTextField)
  const SelectFieldContent = createSelectFieldContent(foundation, useTextField)

  /** The row itself is the control, because it contains no input. */
  function InputLayout(props: InputLayoutProps) {
    const { expanded, titleID, valueID } = useTextField()
    return (
      <TextField.InputLayout
        role="button"
        aria-expanded={expanded}
        {...webProps({ 'aria-haspopup': 'dialog', 'aria-labelledby': `${titleID} ${valueID}` })}
        {...props}
      />
    )
  }
  InputLayout.displayName = 'SelectField.InputLayout'

  const parts = {
    TitleLayout: TextField.TitleLayout,
    InputLayout: withStaticProperties(InputLayout, { Content: SelectFieldContent, IconArrow: SelectFiledIconArrow }),
    HelperLayout: TextField.HelperLayout,
    displayName: 'SelectField'
  }
  return { parts, SelectFieldIconArrow, SelectFiledIconArrow }
}
