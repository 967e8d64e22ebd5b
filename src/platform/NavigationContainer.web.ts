// Without the part that reads and writes addresses: platform/back and app/addresses do that here.
export { BaseNavigationContainer as NavigationContainer } from '@react-navigation/native';
