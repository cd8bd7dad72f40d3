import { Text, useVimble } from '@vimble/packages/listing-creation'
import { SingleTiles } from '@vimble/packages/listing-creation/Tiles'
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import type { TileOption } from '../../fields/listing-type/optionAtoms'
import { type TextKey, useTexts } from '../../texts/useTexts'
import { FieldBox } from '../frame/FieldBox'
import type { FieldCheck } from '../frame/FieldProps'

const { View: Tile } = SingleTiles

interface TileChoiceProps {
  /** Prefix of the test IDs. */
  id: string
  tilesTestID: string
  title: TextKey
  /** Name of the missing answer in the error message. */
  answerName: TextKey
  check: FieldCheck
  options: readonly TileOption[]
  value: string | null | undefined
  onChange: (code: string) => void
  isDisabled: (code: string) => boolean
  hasCaptions?: boolean
  style?: StyleProp<ViewStyle>
}

/** A question with a few options, shown as tiles with icons. */
export function TileChoice(props: TileChoiceProps) {
  const { id, tilesTestID, title, answerName, check, options, value, onChange, isDisabled, hasCaptions, style } = props
  const t = useTexts()
  const { spacing } = useVimble()
  const padding = spacing(options.length > 2 ? 'x2' : 'x4')
  // Make each tile wide enough for the longest word at any font size.
  const wordWidth = (options.length > 2 ? 64 : 88) * useWindowDimensions().fontScale
  return (
    <FieldBox
      check={check}
      errorText={t('empty_error', { type: t(answerName) })}
      errorTestID={`${id}-error-message`}
      testID={id}
      style={style}
    >
      <Text typography="label/s" testID={`${id}-label`}>
        {t(title)}
      </Text>
      <SingleTiles value={value} onSelectionChange={choice => choice.value && onChange(choice.value)}>
        <View testID={tilesTestID} style={[styles.row, { gap: spacing('x2') }]}>
          {options.map(({ code, title: name, testId, caption, checkedIcon, uncheckedIcon }) => {
            const Icon = code === value ? checkedIcon : uncheckedIcon
            return (
              <Tile
                key={code}
                value={code}
                disabled={isDisabled(code)}
                testID={`test-${testId}-surface`}
                style={[styles.tile, { paddingHorizontal: padding, minWidth: wordWidth + 2 * padding }]}
              >
                <Tile.Icon testID={`test-${testId}-icon`}>
                  <Icon />
                </Tile.Icon>
                <Tile.Label testID={`test-${testId}-label`}>{name}</Tile.Label>
                {hasCaptions && caption && <Tile.SecondaryText>{t(caption)}</Tile.SecondaryText>}
              </Tile>
            )
          })}
        </View>
      </SingleTiles>
    </FieldBox>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { flex: 1, minHeight: 100, justifyContent: 'center' }
})
