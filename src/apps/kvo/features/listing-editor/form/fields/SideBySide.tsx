import { observer } from 'mobx-react-lite'
import { Children, cloneElement, Fragment, type ReactElement } from 'react'
import { View } from 'react-native'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import { useStore } from '../../../../stores/StoreProvider'
import type { FieldRecord } from '../../model/FieldRecord'
import { isOnRequest } from '../../record/price'
import { TypeOfAttributes } from '../../rules/kinds'
import { attributeOf } from '../attributeOf'
import { FieldFrame } from '../FieldFrame'
import type { FieldProps, GroupOverrides } from '../FieldProps'

type Member = ReactElement<{ item: FieldRecord; componentImmutableProps?: GroupOverrides }>

export const SideBySide = observer(function SideBySide(props: FieldProps) {
  const { attributes, children } = props
  const { editListing: editor } = useStore()
  const { sideBySideField: styles } = useTheme()
  const members = Children.toArray(children) as Member[]
  const has = (name: string) => members.some(({ props }) => props.item.field.name === name)
  // Don't mark the price as required if it is on request, because it needs no amount then.
  const isUnpriced = has('priceType') && (!has('price') || editor.pick(isOnRequest))
  const separator = attributeOf(attributes, TypeOfAttributes.Separator)
  const overrides: GroupOverrides = {
    showTitle: false,
    withBottomMargin: false,
    inputStyle: styles.input,
    inputContainerStyle: styles.inputContainer
  }
  return (
    <FieldFrame
      fieldProps={props}
      isTitled
      requiredInfo={isUnpriced ? '' : attributeOf(attributes, TypeOfAttributes.ShowRequired)}
      infoText=""
      error=""
    >
      <View style={[styles.row, separator === undefined && styles.loose]}>
        {members.map((member, index) =>
          member.props.item.isVisible ? (
            <Fragment key={member.key}>
              <View style={styles.column}>{cloneElement(member, { componentImmutableProps: overrides })}</View>
              {index === 0 && separator !== undefined && (
                <Text type={Text.types.BodyBold1} style={styles.separator}>
                  {separator}
                </Text>
              )}
            </Fragment>
          ) : null
        )}
      </View>
    </FieldFrame>
  )
})
