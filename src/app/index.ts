import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { App } from './App';
import { loadAhead } from './screens';

// Its code comes while the rest of the app starts.
loadAhead(['Home']);
registerRootComponent(App);
