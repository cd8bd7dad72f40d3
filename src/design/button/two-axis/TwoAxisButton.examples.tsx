import { ArrowLeftOutline } from '@vimble/icons/ArrowLeftOutline'
import { EditPencilWriteOutline } from '@vimble/icons/EditPencilWriteOutline'
import { StyleSheet, View } from 'react-native'
import { examples } from '../../catalogue/Examples'
import * as core from '../../packages/core/Button'
import * as insights from '../../packages/insights/Button'
import type { ButtonAppearance, ButtonType } from './appearanceColors'

const appearances: ButtonAppearance[] = ['brand', 'success', 'warning', 'destructive', 'light', 'dark']
const types: ButtonType[] = ['primary', 'secondary', 'tertiary']
const press = () => undefined

export default examples('Button, two axes', { core, insights }, ({ Button, IconButton, RoundButton }) => {
  const everyLook = (props: { disabled?: boolean; loading?: boolean } = {}) => (
    <View style={styles.column}>
      {appearances.map(appearance => (
        <View key={appearance} style={[styles.row, styles[appearance as 'light']]}>
          {types.map(type => (
            <Button key={type} {...props} type={type} appearance={appearance} size="medium" onPress={press}>
              <Button.Text>{type}</Button.Text>
            </Button>
          ))}
        </View>
      ))}
    </View>
  )
  return {
    'Types and appearances': everyLook(),
    Disabled: everyLook({ disabled: true }),
    Loading: everyLook({ loading: true }),
    Sizes: (
      <View style={styles.row}>
        {(['large', 'medium', 'small'] as const).map(size => (
          <Button key={size} size={size} onPress={press}>
            <Button.Icon>
              <EditPencilWriteOutline />
            </Button.Icon>
            <Button.Text>Edit</Button.Text>
          </Button>
        ))}
      </View>
    ),
    'A long label': (
      <View style={styles.narrow}>
        <Button onPress={press}>
          <Button.Text numberOfLines={1}>Ask the customer support team</Button.Text>
        </Button>
      </View>
    ),
    'Icon buttons': (
      <View style={styles.row}>
        {types.map(type => (
          <IconButton key={type} type={type} aria-label="Edit" onPress={press}>
            <EditPencilWriteOutline />
          </IconButton>
        ))}
        <IconButton small size="small" aria-label="Edit" onPress={press}>
          <EditPencilWriteOutline />
        </IconButton>
      </View>
    ),
    'Round buttons': (
      <View style={styles.row}>
        <RoundButton aria-label="Back" onPress={press}>
          <ArrowLeftOutline />
        </RoundButton>
        <RoundButton small type="secondary" aria-label="Back" onPress={press}>
          <ArrowLeftOutline />
        </RoundButton>
        <RoundButton type="secondary" loading aria-label="Back" onPress={press}>
          <ArrowLeftOutline />
        </RoundButton>
        <RoundButton disabled aria-label="Back" onPress={press}>
          <ArrowLeftOutline />
        </RoundButton>
      </View>
    )
  }
})

const styles = StyleSheet.create({
  column: { gap: 8 },
  narrow: { width: 200 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, padding: 8 },
  // Use a dark background in place of a photo, because translucent buttons are meant for photos.
  light: { backgroundColor: '#1C1F22' },
  dark: { backgroundColor: '#C1C9D2' }
})
