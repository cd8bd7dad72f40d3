import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { examples } from '@vimble/catalogue/Examples'
import { useRef } from 'react'
import { View } from 'react-native'
import { Button } from '../button/Button'
import { Sample } from '../examples/Sample'
import { type Confetti, ConfettiOverlay } from '../overlay/ConfettiOverlay'
import { CardContentLoader } from './CardContentLoader'
import { HeaderClose } from './HeaderClose'
import { HeaderLeft } from './HeaderLeft'

function Celebration() {
  const confetti = useRef<Confetti>(null)
  return (
    <View style={{ height: 500 }}>
      <Button title={{ name: 'Celebrate' }} onPress={() => confetti.current?.play()} />
      <ConfettiOverlay ref={confetti} />
    </View>
  )
}

const Stack = createNativeStackNavigator()
const Card = () => (
  <Sample>
    <HeaderLeft />
    <HeaderClose />
    <CardContentLoader />
  </Sample>
)

export default examples('Kit: insights', { kelvaro: {} }, () => ({
  Waiting: (
    <View style={{ height: 200 }}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false, contentStyle: { backgroundColor: 'white' } }}>
          <Stack.Screen name="Card" component={Card} />
        </Stack.Navigator>
      </NavigationContainer>
    </View>
  ),
  Confetti: (
    <Sample>
      <Celebration />
    </Sample>
  )
}))
