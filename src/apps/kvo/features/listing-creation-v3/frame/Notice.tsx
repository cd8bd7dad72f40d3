import { Text } from '@vimble/packages/listing-creation'
import { Button } from '@vimble/packages/listing-creation/Button'
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { LIST } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { NavigationService } from '../../../base/navigation/NavigationService'
import { NoData as Picture } from '../../../kit/images/illustrations'

interface NoticeProps {
  heading: string
  message: string
  /** Additional buttons below the main one. */
  children?: ReactNode
}

/** Full-screen message for when there is nothing to edit, with a button to the agent's listings. */
export function Notice({ heading, message, children }: NoticeProps) {
  const { formatMessage } = useLocalize()
  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.picture}>
          <Picture style={styles.picture} />
        </View>
        <Text role="heading" typography="label/l" style={styles.text}>
          {heading}
        </Text>
        <Text typography="body/xs" style={styles.text}>
          {message}
        </Text>
        <Button type="primary" onPress={() => NavigationService.navigate(LIST)} style={styles.button}>
          <Button.Text>{formatMessage({ id: 'listing_not_found.cta.view_all' })}</Button.Text>
        </Button>
        {children}
      </ScrollView>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFFFFF' },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  picture: { width: '100%', aspectRatio: 41 / 24 },
  text: { textAlign: 'center' },
  button: { width: '100%' }
})
