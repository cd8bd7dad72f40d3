import { RadioGroup } from '@vimble/packages/listing-creation/RadioGroup'
import { type Atom, useAtomValue, useSetAtom } from 'jotai'
import { StyleSheet } from 'react-native'
import { useIsFieldEditable } from '../../../fields/useIsFieldEditable'
import type { FieldProps, SetAtom } from '../../frame/FieldProps'
import { ChoiceFrame, type ChoiceFrameProps } from './ChoiceFrame'

interface Choice<Value> {
  code: Value
  description: string
  /** Ends the test id. */
  name?: string
}

export interface RadiosFieldProps<Value> extends FieldProps, Omit<ChoiceFrameProps, 'children'> {
  valueAtom: Atom<Value | null>
  options: readonly Choice<Value>[]
  setAtom: SetAtom<Value>
  /** The test ids of the radios begin with it. */
  radioID: string
}

/** One of a few answers, side by side where they fit. */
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
