export {createBottomTabNavigator} from '@react-navigation/bottom-tabs'
export {NavigationContainer} from '@react-navigation/native'
export {createStackNavigator} from '@react-navigation/stack'
