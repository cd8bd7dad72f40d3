import { type ComponentType, useId, useRef, useState } from 'react'
import { type TextInput, View, type ViewProps, type ViewStyle } from 'react-native'
import type { BadgeCountProps } from '../badge/createBadgeMarks'
import type { Foundation } from '../foundation/createFoundation'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { createFieldBase, type FieldDifferences } from './createFieldBase'
import { createHelperLayout } from './createHelperLayout'
import { createInputLayout } from './createInputLayout'
import { createTitleLayout } from './createTitleLayout'
import type { FieldContext } from './FieldContext'

/**
 * Props of a text field. The field doesn't know its text, so the screen also passes the text's length and whether the
 * text is invalid.
 */
export interface TextFieldProps
  extends ViewProps,
    Pick<FieldContext, 'disabled' | 'error' | 'maxLength' | 'currentLength' | 'expanded'> {}

const column = themedStyle(({ spacing }: Vimble): ViewStyle => ({ gap: spacing('x1') }))

/** Creates a design package's text field, and the context hook that its search and select fields use. */
export function createTextField(
  foundation: Foundation,
  BadgeCount: ComponentType<BadgeCountProps>,
  differences?: FieldDifferences
) {
  const base = createFieldBase(foundation, BadgeCount, differences)
  const { useVimble, useTextField, TextFieldProvider } = base

  const Root = ({ disabled, error, maxLength, currentLength, expanded, style, ...rest }: TextFieldProps) => {
    const input = useRef<TextInput>(null)
    const [focused, setFocused] = useState(false)
    const [multiline, setMultiline] = useState<boolean>()
    const [title, setTitle] = useState<string>()
    const id = useId()
    const state = { input, focused, setFocused, multiline, setMultiline, title, setTitle }
    const ids = { titleID: `${id}title`, valueID: `${id}value`, helpID: `${id}help` }
    const fieldState = { disabled, error, maxLength, currentLength, expanded }

    return (
      <TextFieldProvider {...state} {...ids} {...fieldState}>
        <View {...rest} style={[column(useVimble()), style]} />
      </TextFieldProvider>
    )
  }

  const TextField = withStaticProperties(Root, {
    TitleLayout: createTitleLayout(base),
    InputLayout: createInputLayout(base),
    HelperLayout: createHelperLayout(base),
    displayName: 'TextField'
  })
  return { TextField, useTextField }
}

/** Text field and context hook on which a design package's search and select fields are built. */
export type TextFieldFamily = ReturnType<typeof createTextField>
