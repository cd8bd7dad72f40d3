import { Platform, InputAccessoryView as PlatformAccessoryView, View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { Touchable } from '../press/Touchable'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { RightAccessoryType } from './RightAccessoryType'

export interface InputAccessoryViewProps {
  nativeID?: string
  rightType?: RightAccessoryType
  onRightPress?: (type?: RightAccessoryType) => void
}

/** Bar with a "Next" or "Done" button above an iPhone's keyboard. Other keyboards have such a key themselves. */
export function InputAccessoryView({ nativeID, rightType, onRightPress }: InputAccessoryViewProps) {
  const { inputAccessoryView } = useTheme()
  const { formatMessage } = useLocalize()
  if (Platform.OS !== 'ios') return null
  return (
    <PlatformAccessoryView nativeID={nativeID}>
      <View style={inputAccessoryView.container}>
        <View />
        <Touchable hitSlop={12} onPress={() => onRightPress?.(rightType)}>
          <Text type={Text.types.BodyBold1}>
            {formatMessage({ id: rightType === RightAccessoryType.Next ? 'common.next' : 'common.done' })}
          </Text>
        </Touchable>
      </View>
    </PlatformAccessoryView>
  )
}
