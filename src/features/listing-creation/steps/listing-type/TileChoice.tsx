import { Text, useVimble } from '@vimble/packages/listing-creation'
import { SingleTiles } from '@vimble/packages/listing-creation/Tiles'
import { StyleSheet, View } from 'react-native'
import type { TileOption } from '../../fields/listing-type/optionAtoms'
import { useTexts } from '../../texts/useTexts'

const { View: Tile } = SingleTiles

interface TileChoiceProps {
  title: string
  titleTestID: string
  testID: string
  options: readonly TileOption[]
  value: string | null | undefined
  onChange: (code: string) => void
  isDisabled: (code: string) => boolean
  hasCaptions?: boolean
}

/** A question whose few answers stand side by side, each with a picture. */
export function TileChoice(props: TileChoiceProps) {
  const { title, titleTestID, testID, options, value, onChange, isDisabled, hasCaptions } = props
  const t = useTexts()
  const { spacing } = useVimble()
  return (
    <>
      <Text typography="label/s" testID={titleTestID}>
        {title}
      </Text>
      <SingleTiles value={value} onSelectionChange={choice => choice.value && onChange(choice.value)}>
        <View testID={testID} style={[styles.row, { gap: spacing('x2') }]}>
          {options.map(({ code, title: name, testId, caption, checkedIcon, uncheckedIcon }) => {
            const Icon = code === value ? checkedIcon : uncheckedIcon
            return (
              <Tile
                key={code}
                value={code}
                disabled={isDisabled(code)}
                testID={`test-${testId}-surface`}
                style={[styles.tile, { paddingHorizontal: spacing(options.length > 2 ? 'x2' : 'x4') }]}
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
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  tile: { flex: 1, minWidth: 0, maxWidth: '50%', minHeight: 100, justifyContent: 'center' }
})
