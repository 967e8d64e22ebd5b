// Reads back what the last run left, and sends the first request, before the code of any screen is read. On the web
// this part of the app runs while the rest still loads (scripts/parts.ts).
import '@expo/metro-runtime';
import { IS_TEST_MODE_ON, setBaseURL } from '@/core/config/AppUrls';
import { startNetworkLog } from '@/core/logs/networkLog';
import { askEarly } from '@/features/home/firstPage';
import { configureStore, selectIsTester } from '@/store';

export const { store, persistor } = configureStore();
startNetworkLog(() => selectIsTester(store.getState()));
persistor.subscribe(() => {
  if (IS_TEST_MODE_ON) {
    const { baseUrlDev } = store.getState().appReducer;
    // Such a start begins with the choice of a service, and no other one shall get the token.
    if (!baseUrlDev) return;
    setBaseURL(baseUrlDev);
  }
  askEarly(store);
});
