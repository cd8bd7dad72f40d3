import { clipboard } from '@platform/device/clipboard'
import { crashReports } from '@platform/vendors/crashReports'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import { CopyOutline } from '../icons/CopyOutline'
import { ErrorWarningAlertFill } from '../icons/ErrorWarningAlertFill'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'

interface CopierProps {
  title: string
  /** The text to show and copy. */
  id: string
}

const card = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({ padding: spacing('x4'), paddingTop: spacing('x5'), rowGap: spacing('x2') })
)
const titleRow = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({ flexDirection: 'row', alignItems: 'center', columnGap: spacing('x2') })
)

export function createCopier({ useVimble, Surface, Text, Icon, Divider }: Foundation) {
  const Copier = ({ title, id }: CopierProps) => {
    const vimble = useVimble()
    return (
      <Surface.Pressable
        borderWidth={1}
        borderColor="border/active/primary"
        borderRadius="medium"
        style={card(vimble)}
        onPress={() => clipboard.write(id).catch(crashReports.report)}
      >
        <View style={titleRow(vimble)}>
          <Surface backgroundColor="fill/neutral/primary" borderRadius="full" style={styles.sign}>
            <Icon icon={ErrorWarningAlertFill} width={16} height={16} />
          </Surface>
          <Text typography="label/m">{title}</Text>
        </View>
        <Divider />
        <View style={styles.idRow}>
          <Text typography="body/xs" color="text/active/secondary" selectable style={styles.id}>
            {id}
          </Text>
          <View style={styles.copy}>
            <Icon icon={CopyOutline} width={16} height={16} />
          </View>
        </View>
      </Surface.Pressable>
    )
  }
  Copier.displayName = 'Copier'
  return Copier
}

const styles = StyleSheet.create({
  sign: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  idRow: { flexDirection: 'row', alignItems: 'flex-end', maxWidth: '100%' },
  id: { flex: 1, minWidth: 0, textAlign: 'justify' },
  copy: { marginBottom: 2 }
})
