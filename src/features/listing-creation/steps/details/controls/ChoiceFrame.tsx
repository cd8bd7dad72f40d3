import { Text, useVimble } from '@vimble/packages/listing-creation'
import { useAtomValue } from 'jotai'
import { type ReactNode, useId } from 'react'
import { StyleSheet, View } from 'react-native'
import { fieldVisibiltyFamily } from '../../../flow/visibilityAtoms'
import { type TextKey, useTexts } from '../../../texts/useTexts'
import { FieldBox } from '../../frame/FieldBox'
import { FieldLabel } from '../../frame/FieldLabel'
import type { FieldProps } from '../../frame/FieldProps'
import { Separator } from '../../frame/Separator'

export interface ChoiceFrameProps extends Pick<FieldProps, 'id' | 'label' | 'fieldName' | 'isOptional' | 'check'> {
  /** Adds a separator above the field, and shows its label as a heading. */
  isSection?: boolean
  /** Replaces `label` above the options, but not in the error message. */
  title?: string
  labelTestID?: string
  description?: TextKey
  descriptionTestID?: string
  /** What the error message "… is required" calls this answer. Defaults to the label. */
  answerName?: string
  children: ReactNode
}

/** A label with options below it, and an error message. */
export function ChoiceFrame(props: ChoiceFrameProps) {
  const { id, label, title, labelTestID = `${id}-label`, isOptional, isSection, check, answerName, children } = props
  const { description, descriptionTestID } = props
  const t = useTexts()
  const gap = useVimble().spacing('x3')
  const labelID = useId()
  if (!useAtomValue(fieldVisibiltyFamily(props.fieldName))) return null
  return (
    <FieldBox
      check={check}
      errorTestID={`${id}-error-message`}
      errorText={t('empty_error', { type: answerName ?? t(label) })}
    >
      {isSection && <Separator />}
      <FieldLabel
        nativeID={labelID}
        testID={labelTestID}
        isHeading={isSection}
        isOptional={isOptional}
        optionalTestID={`${id}-optional`}
      >
        {title ?? t(label)}
      </FieldLabel>
      {description && (
        <Text typography="body/xs" testID={descriptionTestID}>
          {t(description)}
        </Text>
      )}
      <View role="radiogroup" aria-labelledby={labelID} style={[styles.choices, { gap }]}>
        {children}
      </View>
    </FieldBox>
  )
}

const styles = StyleSheet.create({ choices: { flexDirection: 'row', flexWrap: 'wrap' } })
