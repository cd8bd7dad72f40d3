import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Application } from '../../base/services/Application'
import { IMAGES } from '../../kit/images/IMAGES'
import { Image } from '../../kit/images/Image'
import { KeyboardAwareScrollView } from '../../kit/KeyboardAwareScrollView'
import { Colors } from '../../kit/styles/Colors'
import { type Failure, LoginErrorMessageBox } from './LoginErrorMessageBox'
import { PICS } from './PICS'

/** Layout of the sign-in forms. */
export const SignInPage = ({ failure, children }: PropsWithChildren<{ failure: Failure }>) => (
  <View style={styles.page}>
    <KeyboardAwareScrollView contentContainerStyle={styles.content}>
      <View style={styles.column}>
        <Image alt={Application.appName} contentFit="contain" source={IMAGES.brandingLogo} style={styles.logo} />
        {children}
      </View>
    </KeyboardAwareScrollView>
    <PICS />
    <LoginErrorMessageBox {...failure} />
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Colors.white },
  content: { flexGrow: 1 },
  column: { width: '100%', maxWidth: 480, alignSelf: 'center', gap: 16, padding: 24 },
  logo: { height: 42, marginBottom: 16 }
})
