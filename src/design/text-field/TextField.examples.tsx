import { type ReactNode, useRef, useState } from 'react'
import { StyleSheet, type TextInput, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import { CalendarDaysOutline } from '../icons/CalendarDaysOutline'
import { InfoCircleTooltipOutline } from '../icons/InfoCircleTooltipOutline'
import { ShowEyeSeeRevealLookVisibleOutline } from '../icons/ShowEyeSeeRevealLookVisibleOutline'
import * as agentProfile from '../packages/agent-profile/TextField'
import * as insights from '../packages/insights/TextField'
import * as kelvaro from '../packages/kelvaro/TextField'
import * as listingCreation from '../packages/listing-creation/TextField'
import * as listingOverview from '../packages/listing-overview/TextField'
import * as sharedFeatures from '../packages/shared-features/TextField'
import type { TextFieldProps } from './createTextField'

const packages = { kelvaro, agentProfile, listingCreation, listingOverview, insights, sharedFeatures }

export default examples('Text field', packages, ({ TextField }) => {
  const Price = ({ help, children, ...state }: TextFieldProps & { help: string; children?: ReactNode }) => (
    <TextField currentLength={7} maxLength={9} {...state}>
      <TextField.TitleLayout>
        <TextField.TitleLayout.Title>Asking price</TextField.TitleLayout.Title>
        <TextField.TitleLayout.Subtitle>(optional)</TextField.TitleLayout.Subtitle>
        <TextField.TitleLayout.Icon>
          <InfoCircleTooltipOutline />
        </TextField.TitleLayout.Icon>
      </TextField.TitleLayout>
      <TextField.InputLayout>
        <TextField.InputLayout.Text>S$</TextField.InputLayout.Text>
        <TextField.InputLayout.Input defaultValue="1250000" keyboardType="number-pad" placeholder="Enter a price" />
        {children}
        <TextField.InputLayout.Icon>
          <CalendarDaysOutline />
        </TextField.InputLayout.Icon>
      </TextField.InputLayout>
      <TextField.HelperLayout>
        <TextField.HelperLayout.HelpText>{help}</TextField.HelperLayout.HelpText>
        <TextField.HelperLayout.Counter />
      </TextField.HelperLayout>
    </TextField>
  )

  return {
    Normal: <Price help="Agents nearby ask between S$1.1M and S$1.4M for a home of this size, on the same floors." />,
    Error: <Price error help="Enter a price above S$100,000." />,
    Disabled: <Price disabled help="The price cannot be changed while the listing is boosted." />,
    'Disabled, with an error': <Price disabled error help="Enter a price above S$100,000." />,
    'Signing in': () => {
      const password = useRef<TextInput>(null)
      const [isShown, setShown] = useState(false)
      const [entered, setEntered] = useState('')
      return (
        <View style={styles.form}>
          <TextField>
            <TextField.TitleLayout.Title>Email</TextField.TitleLayout.Title>
            <TextField.InputLayout>
              <TextField.InputLayout.Input
                placeholder="name@agency.com"
                inputMode="email"
                autoCapitalize="none"
                autoComplete="username"
                textContentType="username"
                enterKeyHint="next"
                submitBehavior="submit"
                onSubmitEditing={() => password.current?.focus()}
              />
            </TextField.InputLayout>
          </TextField>
          <TextField>
            <TextField.TitleLayout.Title>Password</TextField.TitleLayout.Title>
            <TextField.InputLayout>
              <TextField.InputLayout.Input
                ref={password}
                secureTextEntry={!isShown}
                autoComplete="current-password"
                textContentType="password"
                enterKeyHint="done"
                onSubmitEditing={({ nativeEvent }) => setEntered(nativeEvent.text)}
              />
              <TextField.InputLayout.Icon aria-label="Show the password" onPress={() => setShown(!isShown)}>
                <ShowEyeSeeRevealLookVisibleOutline />
              </TextField.InputLayout.Icon>
            </TextField.InputLayout>
            <TextField.HelperLayout.HelpText>{entered && `Signed in with ${entered}`}</TextField.HelperLayout.HelpText>
          </TextField>
        </View>
      )
    },
    'Several lines': () => {
      const [text, setText] = useState('Bright corner unit with a view over the park.')
      return (
        <TextField maxLength={240} currentLength={text.length}>
          <TextField.TitleLayout.Title>Description</TextField.TitleLayout.Title>
          <TextField.InputLayout>
            <TextField.InputLayout.Input multiline numberOfLines={4} value={text} onChangeText={setText} />
          </TextField.InputLayout>
          <TextField.HelperLayout style={styles.end}>
            <TextField.HelperLayout.Counter />
          </TextField.HelperLayout>
        </TextField>
      )
    },
    'With a count': (
      <View style={styles.form}>
        {[{}, { disabled: true }, { disabled: true, error: true }].map((state, place) => (
          <TextField key={JSON.stringify(state)} {...state}>
            <TextField.InputLayout>
              <TextField.InputLayout.Input aria-label="Features" defaultValue="Balcony, pool, gym" />
              <TextField.InputLayout.Badge count={[3, 12, 250][place] ?? 0} />
            </TextField.InputLayout>
          </TextField>
        ))}
      </View>
    ),
    'Half a row each': (
      <View style={styles.row}>
        {['Floor size', 'Land area'].map(title => (
          <TextField key={title} style={styles.half}>
            <TextField.TitleLayout.Title>{title}</TextField.TitleLayout.Title>
            <TextField.InputLayout>
              <TextField.InputLayout.Input inputMode="decimal" placeholder="Size" />
              <TextField.InputLayout.Text>sqft</TextField.InputLayout.Text>
            </TextField.InputLayout>
          </TextField>
        ))}
      </View>
    )
  }
})

const styles = StyleSheet.create({
  form: { gap: 16 },
  row: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
  end: { justifyContent: 'flex-end' }
})
