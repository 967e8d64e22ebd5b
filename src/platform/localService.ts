import { isIos } from './os';

/** Where an emulator finds the local service of the computer that it runs on. An iPhone's shares its addresses. */
export const LOCAL_SERVICE = isIos ? 'http://127.0.0.1:8080' : 'http://10.0.2.2:8080';
