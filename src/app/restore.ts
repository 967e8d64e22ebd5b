// Reads back what the last run left, and sends the first request, before the code of any screen is read. On the web
// this part of the app runs while the rest still loads (scripts/parts.ts).
import '@expo/metro-runtime';
import { startNetworkLog } from '@/core/networkLog';
import { askEarly } from '@/home/firstPage';
import { configureStore, selectIsTester } from '@/store';

export const { store, persistor } = configureStore();
startNetworkLog(() => selectIsTester(store.getState()));
persistor.subscribe(() => askEarly(store));
