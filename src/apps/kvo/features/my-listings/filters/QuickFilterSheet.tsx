import { injectViewId } from '@platform/react/injectViewId'
import { ChoiceGroup } from '@vimble/selection/controlKeys'
import { View } from 'react-native'
import { BottomModalView } from '../../../kit/bottom-sheet/BottomModalView'
import { ChoiceRow } from '../../../kit/choice/ChoiceRow'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

interface QuickFilterOption {
  key: string
  title: string
  description?: string
  isSelected: boolean
  onPress: () => void
}

interface QuickFilterSheetProps {
  id: string
  title: string
  isVisible: boolean
  options: QuickFilterOption[]
  onClose: () => void
}

/** Bottom sheet with the options of a quick filter, of which the agent can select one. */
export function QuickFilterSheet({ id, title, isVisible, options, onClose }: QuickFilterSheetProps) {
  const { filterPage: styles } = useTheme()
  const { Check } = IconDorvelle.icons
  return (
    <BottomModalView id={id} title={title} isVisible={isVisible} onClosePress={onClose} onDismiss={onClose}>
      <View {...injectViewId(`${id}-choices`)} role="radiogroup" accessibilityLabel={title}>
        <ChoiceGroup>
          {options.map(({ key, title: name, description, isSelected, onPress }) => (
            <ChoiceRow key={key} id={`${id}-${key}`} isSelected={isSelected} style={styles.choice} onPress={onPress}>
              <View style={styles.choiceTexts}>
                <Text type={Text.types.BodyRegular1}>{name}</Text>
                {description ? <Text type={Text.types.Caption}>{description}</Text> : null}
              </View>
              {isSelected && <IconDorvelle name={Check} style={styles.marked} />}
            </ChoiceRow>
          ))}
        </ChoiceGroup>
      </View>
    </BottomModalView>
  )
}
