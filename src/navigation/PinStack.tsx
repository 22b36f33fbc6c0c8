import {createStackNavigator} from '@react-navigation/stack'
import {PinScreen} from '@/screens/auth'
import {guardScene} from './Stack'

const Stack = createStackNavigator()

/**
 * The PIN lock. It takes the place of all other scenes instead of lying over them: there is nothing
 * to go back to, no tab to press, and a late answer can't open a scene of the patient's.
 */
export const PinStack = () => (
  <Stack.Navigator screenOptions={{headerShown: false}} screenLayout={guardScene}>
    <Stack.Screen name="Pin" component={PinScreen} />
  </Stack.Navigator>
)
