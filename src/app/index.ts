import './restore';
import { registerRootComponent } from 'expo';
import { App } from './App';
import { load } from './screens';

// Its code is here already, so that it is drawn at once.
load('Home');
registerRootComponent(App);
