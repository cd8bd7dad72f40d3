/*
 * Shows options as radio rows on a bottom sheet. The parent owns both the selected value and the
 * visibility. A press on a row leads to `onValueChange`, and closing the sheet in another way
 * leads to `onBackdropPress`; in both cases the parent answers by setting `isVisible` to false.
 */
import { Image } from '@vimble/packages/kelvaro/Image'
import { ChoiceGroup } from '@vimble/selection/controlKeys'
import { useId } from 'react'
import { View } from 'react-native'
import { BottomModalWrapper } from '../bottom-sheet/BottomModalWrapper'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { CheckMark } from './CheckMark'
import { ChoiceRow } from './ChoiceRow'
import type { OptionWithImage } from './Option'

interface SlideUpSelectProps<Code> {
  id?: string
  title?: string
  data: readonly OptionWithImage<Code>[]
  value?: Code | null
  /**
   * Also tells a cancellation from a selection, so it must go false as soon as the parent handles
   * a selection.
   */
  isVisible?: boolean
  /** Called when the agent closes the sheet without a selection. Set `isVisible` to false here. */
  onBackdropPress?: () => void
  /**
   * Called when the agent selects an option. Set `isVisible` to false here, because the sheet doesn't close by itself.
   */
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
  const { sortBy: styles } = useTheme()
  // Links the title to the sheet and to the radio group, which both use it as their label. `useId`
  // keeps it unique when several sheets are mounted.
  const titleID = useId()
  // The separator is part of the argument, because it varies: with the ID `sort` and the code
  // `price`, the row gets `sort-price` and its tick `sort_item_price`.
  const idOf = (part: string) => id && `${id}${part}`
  // When the agent closes the sheet, `isVisible` is still true in `onDismiss`, so the parent hears
  // of it. After a selection the parent has already set it to false, and the same handler stays
  // silent.
  return (
    <BottomModalWrapper
      isVisible={isVisible}
      backdropOpacity={0.25}
      titleID={titleID}
      contentStyle={styles.container}
      // `onDismiss` also runs when the parent hides the sheet after a selection.
      onDismiss={() => isVisible && onBackdropPress?.()}
    >
      <Text nativeID={titleID} type={Text.types.SubText1} style={[styles.title, styles.statusTitle]}>
        {title}
      </Text>
      <View role="radiogroup" aria-labelledby={titleID}>
        <ChoiceGroup>
          {data.map(({ code, description, image, subDescription, isDisabled = false }) => {
            // The row's key falls back to the description if the code is empty, so an option such
            // as "any" with the code '' still gets a telling key. The view IDs of the image and
            // the texts don't contain the code, so all rows share them.
            const isSelected = code === value
            return (
              <ChoiceRow
                key={String(code || description)}
                id={idOf(`-${code}`)}
                isSelected={isSelected}
                disabled={isDisabled}
                style={styles.rowContainer}
                onPress={() => onValueChange?.(code)}
              >
                <View style={styles.titleContainer}>
                  {image ? (
                    <Image id={idOf('-image')} source={image} contentFit="contain" style={styles.image} />
                  ) : null}
                  <Text
                    id={idOf('-title')}
                    type={Text.types.BodyBold1}
                    style={[styles.optionTitle, isSelected && styles.activeTitle, isDisabled && styles.disabledTitle]}
                  >
                    {description}
                  </Text>
                </View>
                <View style={styles.rightRowContainer}>
                  {subDescription ? (
                    <Text id={idOf('-sub-title')} type={Text.types.BodyRegular3} style={styles.descriptionText}>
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
