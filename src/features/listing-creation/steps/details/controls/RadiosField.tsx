import { RadioGroup } from '@vimble/packages/listing-creation/RadioGroup'
import { type Atom, useAtomValue, useSetAtom } from 'jotai'
import { StyleSheet } from 'react-native'
import { useIsFieldEditable } from '../../../fields/useIsFieldEditable'
import type { FieldProps, SetAtom } from '../../frame/FieldProps'
import { ChoiceFrame, type ChoiceFrameProps } from './ChoiceFrame'

interface Choice<Value> {
  code: Value
  description: string
  /** Suffix of the test ID. Defaults to `code`. */
  name?: string
}

export interface RadiosFieldProps<Value> extends FieldProps, Omit<ChoiceFrameProps, 'children'> {
  valueAtom: Atom<Value | null>
  options: readonly Choice<Value>[]
  setAtom: SetAtom<Value>
  /** Prefix of the radio buttons' test IDs. */
  radioID: string
}

/** A question with a single answer, shown as radio buttons, side by side if there is enough space. */
export function RadiosField<Value extends string | boolean>(props: RadiosFieldProps<Value>) {
  const { valueAtom, options, setAtom, radioID, ...field } = props
  const choose = useSetAtom(setAtom)
  return (
    <ChoiceFrame {...field}>
      <RadioGroup
        labelFirst={false}
        value={useAtomValue(valueAtom)}
        disabled={!useIsFieldEditable(field)}
        onValueChange={value => value !== null && choose(value)}
      >
        {options.map(({ code, description, name = code }) => (
          <RadioGroup.Radio key={String(code)} value={code} testID={`${radioID}${name}`} style={styles.radio}>
            <RadioGroup.Radio.Label>{description}</RadioGroup.Radio.Label>
          </RadioGroup.Radio>
        ))}
      </RadioGroup>
    </ChoiceFrame>
  )
}

const styles = StyleSheet.create({ radio: { paddingHorizontal: 0, paddingVertical: 4, maxWidth: '100%', flexGrow: 1 } })
