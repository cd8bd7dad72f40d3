import { injectViewId } from '@platform/react/injectViewId'
import { Icon, Surface, Text } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { StyleSheet, View } from 'react-native'
import type { SummaryRow } from './contentData'

/** Card for an ad product that is running on the listing, or that the agent can still book. */
export const SummaryCard = ({ id, icon, title, description, buttonText, onButtonPress }: SummaryRow) => (
  <Surface {...injectViewId(id)} borderWidth={1} borderRadius="medium" style={styles.card}>
    <Icon icon={icon} width={24} height={24} color="icon/active/primary" />
    <View style={styles.words}>
      <Text typography="label/m">{title}</Text>
      {description ? (
        <Text typography="body/s" color="text/active/secondary">
          {description}
        </Text>
      ) : null}
      {buttonText ? (
        <Button
          {...injectViewId(`${id}-activate`)}
          small
          type="secondary"
          style={styles.button}
          onPress={onButtonPress}
        >
          <Button.Text>{buttonText}</Button.Text>
        </Button>
      ) : null}
    </View>
  </Surface>
)

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: 16 },
  words: { flex: 1, gap: 4 },
  button: { alignSelf: 'flex-start', marginTop: 8 }
})
