/** Where an Android emulator finds the local service of the computer that it runs on. */
export const LOCAL_SERVICE = 'http://10.0.2.2:8080';
