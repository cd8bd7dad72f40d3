import { StyleSheet } from 'react-native'
import { Icon } from '../../../kit/icons/Icon'
import { Progress } from '../../../kit/progress/Progress'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'

interface DoneDialogProps {
  message: string
  /** Called after the message has been visible for two seconds. */
  onAnimationFinished: () => void
}

/** Shows a success message above everything else. */
export const DoneDialog = ({ message, onAnimationFinished }: DoneDialogProps) => (
  <Progress.Dialog
    visible
    indicator={false}
    icon={<Icon iconName="check_circle_outline" style={styles.icon} />}
    text={<Text style={styles.text}>{message}</Text>}
    onAnimationFinished={onAnimationFinished}
    style={styles.card}
  />
)

const styles = StyleSheet.create({
  card: { backgroundColor: Colors.dimBackground },
  icon: { fontSize: 48, color: Colors.white },
  text: { ...Fonts.weight500_16, lineHeight: 24, textAlign: 'center', color: Colors.white }
})
