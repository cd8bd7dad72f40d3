import { Image } from '@vimble/packages/kelvaro/Image'
import { ChoiceGroup } from '@vimble/selection/controlKeys'
import { useId } from 'react'
import { View } from 'react-native'
import { BottomModalWrapper } from '../bottom-sheet/BottomModalWrapper'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { CheckMark } from './CheckMark'
import { ChoiceRow } from './ChoiceRow'
import type { PicturedOption } from './Option'

interface SlideUpSelectProps<Code> {
  id?: string
  title?: string
  data: readonly PicturedOption<Code>[]
  value?: Code | null
  isVisible?: boolean
  /** Called when the agent closes the sheet without a selection. Set `isVisible` to false here. */
  onBackdropPress?: () => void
  /** The sheet stays open until `isVisible` is false. */
  onValueChange?: (code: Code) => void
}

/** Bottom sheet to select one of several options. */
export function SlideUpSelect<Code>({
  id,
  title,
  data,
  value,
  isVisible,
  onBackdropPress,
  onValueChange
}: SlideUpSelectProps<Code>) {
  const { sortBy: look } = useTheme()
  const titleID = useId()
  const idOf = (part: string) => id && `${id}${part}`
  return (
    <BottomModalWrapper
      isVisible={isVisible}
      backdropOpacity={0.25}
      titleID={titleID}
      contentStyle={look.container}
      // `onDismiss` also runs when the parent hides the sheet after a selection.
      onDismiss={() => isVisible && onBackdropPress?.()}
    >
      <Text nativeID={titleID} type={Text.types.SubText1} style={[look.title, look.statusTitle]}>
        {title}
      </Text>
      <View role="radiogroup" aria-labelledby={titleID}>
        <ChoiceGroup>
          {data.map(({ code, description, image, subDescription, isDisabled = false }) => {
            const isSelected = code === value
            return (
              <ChoiceRow
                key={String(code || description)}
                id={idOf(`-${code}`)}
                isSelected={isSelected}
                disabled={isDisabled}
                style={look.rowContainer}
                onPress={() => onValueChange?.(code)}
              >
                <View style={look.titleContainer}>
                  {image ? <Image id={idOf('-image')} source={image} contentFit="contain" style={look.image} /> : null}
                  <Text
                    id={idOf('-title')}
                    type={Text.types.BodyBold1}
                    style={[look.optionTitle, isSelected && look.activeTitle, isDisabled && look.disabledTitle]}
                  >
                    {description}
                  </Text>
                </View>
                <View style={look.rightRowContainer}>
                  {subDescription ? (
                    <Text id={idOf('-sub-title')} type={Text.types.BodyRegular3} style={look.descriptionText}>
                      {subDescription}
                    </Text>
                  ) : null}
                  <CheckMark id={idOf(`_item_${code}`)} isChecked={isSelected} />
                </View>
              </ChoiceRow>
            )
          })}
        </ChoiceGroup>
      </View>
    </BottomModalWrapper>
  )
}
