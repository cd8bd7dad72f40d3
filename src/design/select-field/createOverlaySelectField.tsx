import { createContext, type ReactNode, useContext, useRef, useState } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import type { Place } from '../foundation/measureInApp'
import { noFocusRing } from '../foundation/noFocusRing'
import type { InputLayoutProps } from '../text-field/createInputLayout'
import type { TextFieldFamily, TextFieldProps } from '../text-field/createTextField'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { createSelectParts } from './createSelectParts'
import { MeasurableLayoutInput } from './MeasurableLayoutInput'
import { OverlayLayoutInput } from './OverlayLayoutInput'
import { placeList } from './placeList'

export interface OverlaySelectFieldProps extends TextFieldProps {
  /** Whether the list is open. The screen opens and closes it. */
  expanded?: boolean
  onDismiss?: () => void
  /** The list of options. */
  renderContent?: ReactNode
}

/** Creates a select field whose list floats next to it, above the screen. */
export function createOverlaySelectField(foundation: Foundation, family: TextFieldFamily) {
  const { Surface } = foundation
  const { TextField, useTextField } = family
  const { parts, SelectFiledIconArrow } = createSelectParts(foundation, family)
  const Measured = createContext((_: Place) => {})

  function InputLayout(props: InputLayoutProps) {
    return (
      <MeasurableLayoutInput shouldUseTopInsets onMeasure={useContext(Measured)} isNeeded={useTextField().expanded}>
        <parts.InputLayout {...props} />
      </MeasurableLayoutInput>
    )
  }

  const Root = ({ expanded = false, onDismiss, renderContent, children, ...rest }: OverlaySelectFieldProps) => {
    const [place, setPlace] = useState<Place>()
    const { height } = useWindowDimensions()
    const list = useRef<View>(null)

    return (
      <Measured value={setPlace}>
        <TextField {...rest} expanded={expanded}>
          {children}
          <OverlayLayoutInput
            visible={expanded}
            onShow={() => list.current?.focus()}
            onRequestClose={onDismiss}
            onDismissable={onDismiss}
          >
            {place && renderContent && (
              <View ref={list} tabIndex={-1} style={[placeList(place, height), noFocusRing]}>
                <Surface
                  backgroundColor="fill/neutral/secondary"
                  borderRadius="medium"
                  borderWidth={1}
                  elevation="soft/down/medium"
                  style={styles.card}
                >
                  <ScrollView>{renderContent}</ScrollView>
                </Surface>
              </View>
            )}
          </OverlayLayoutInput>
        </TextField>
      </Measured>
    )
  }

  const { Content, IconArrow } = parts.InputLayout
  const SelectField = withStaticProperties(Root, {
    ...parts,
    InputLayout: withStaticProperties(InputLayout, { Content, IconArrow, displayName: 'SelectField.InputLayout' })
  })
  return { SelectField, SelectFiledIconArrow }
}

const styles = StyleSheet.create({ card: { flexShrink: 1 } })
