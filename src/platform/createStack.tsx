/** A stack of screens, drawn by the phone itself. */
export { createNativeStackNavigator as createStack } from '@react-navigation/native-stack';
