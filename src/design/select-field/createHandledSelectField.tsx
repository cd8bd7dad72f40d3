import { type ComponentType, type ReactNode, type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import type { TextFieldFamily, TextFieldProps } from '../text-field/createTextField'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { createSelectParts } from './createSelectParts'

/** Props of the component that shows the list above the screen. */
export interface ListWindowProps {
  isOpen: boolean
  onDismiss: () => void
  title?: string
  snapHeight?: number
  children?: ReactNode
}

export interface SelectFieldHandle {
  open: () => void
  close: () => void
}

export interface HandledSelectFieldProps extends Omit<TextFieldProps, 'expanded'> {
  ref?: Ref<SelectFieldHandle>
  /** The list of options. */
  renderContent?: ReactNode
  headerTitle?: string
  /** The height of the list in points. */
  snapHeight?: number
  onDismiss?: () => void
  isFullWidth?: boolean
}

/** Creates a select field whose list the screen opens and closes through a `ref`. */
export function createHandledSelectField(
  foundation: Foundation,
  family: TextFieldFamily,
  ListWindow: ComponentType<ListWindowProps>
) {
  const { TextField } = family
  const { parts, ...arrows } = createSelectParts(foundation, family)

  function Root({
    ref,
    renderContent,
    headerTitle,
    snapHeight,
    onDismiss,
    isFullWidth = false,
    children,
    style,
    ...rest
  }: HandledSelectFieldProps) {
    const [isOpen, setOpen] = useState(false)
    useImperativeHandle(ref, () => ({ open: () => setOpen(true), close: () => setOpen(false) }), [])

    function dismiss() {
      setOpen(false)
      onDismiss?.()
    }

    return (
      <TextField {...rest} expanded={isOpen} style={[isFullWidth && styles.fullWidth, style]}>
        {children}
        <ListWindow isOpen={isOpen} title={headerTitle} snapHeight={snapHeight} onDismiss={dismiss}>
          {renderContent}
        </ListWindow>
      </TextField>
    )
  }

  return { SelectField: withStaticProperties(Root, parts), ...arrows }
}

const styles = StyleSheet.create({ fullWidth: { width: '100%' } })
