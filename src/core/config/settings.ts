// Everything that differs from one installation to the next, named once and fixed when the app is built.
// Without an `EXPO_PUBLIC_…` variable the app talks to the local service. The bundler puts the values in place
// of `process.env.EXPO_PUBLIC_…`, so each must be spelled out.
import { LOCAL_SERVICE } from '@/platform/localService';

const apiRoot = process.env.EXPO_PUBLIC_API_ROOT || `${LOCAL_SERVICE}/api/`;

/** A root ends in "/". An empty key means that its vendor is off. */
export const settings = {
  apiRoot,
  contentRoot: process.env.EXPO_PUBLIC_CONTENT_ROOT || `${LOCAL_SERVICE}/content/`,
  animationRoot: process.env.EXPO_PUBLIC_ANIMATION_ROOT || `${LOCAL_SERVICE}/content/`,
  webSite: process.env.EXPO_PUBLIC_WEB_SITE || `${LOCAL_SERVICE}/pages/`,
  /** Links to this host open screens of the app. */
  webLinkHost: process.env.EXPO_PUBLIC_WEB_LINK_HOST || LOCAL_SERVICE.replace(/^\w+:\/\//, ''),
  remoteConfig: process.env.EXPO_PUBLIC_REMOTE_CONFIG || `${LOCAL_SERVICE}/remote-config.json`,
  events: process.env.EXPO_PUBLIC_EVENTS || `${LOCAL_SERVICE}/events`,
  pushMessages: process.env.EXPO_PUBLIC_PUSH_MESSAGES || `${LOCAL_SERVICE}/push`,
  logUpload: process.env.EXPO_PUBLIC_LOG_UPLOAD || `${LOCAL_SERVICE}/logs/`,
  mapTiles: process.env.EXPO_PUBLIC_MAP_TILES || `${LOCAL_SERVICE}/tiles/{z}/{x}/{y}.svg`,
  googleMaps: process.env.EXPO_PUBLIC_GOOGLE_MAPS || `${LOCAL_SERVICE}/`,
  mapmyIndia: process.env.EXPO_PUBLIC_MAPMYINDIA || `${LOCAL_SERVICE}/maps/mapmyindia/`,

  /** A page for each payment, by its transaction id, where a partner's own checkout can't open. */
  paymentPages: process.env.EXPO_PUBLIC_PAYMENT_PAGES || `${LOCAL_SERVICE}/pay/`,
  /** The payment partners' own checkouts open where the phone has them: the service then hands out real keys. */
  livePayments: process.env.EXPO_PUBLIC_LIVE_PAYMENTS === '1',
  /** A player for each video, by its id: a vendor's "embed" address, for one. */
  videoPages: process.env.EXPO_PUBLIC_VIDEO_PAGES || `${LOCAL_SERVICE}/pages/video/`,

  googleMapsKeyAndroid: process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY_ANDROID || '',
  googleMapsKeyIos: process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY_IOS || '',
  mapmyIndiaKey: process.env.EXPO_PUBLIC_MAPMYINDIA_KEY || '',
  /** These three wait for their vendors' packages, which would go into `core/analytics/services.ts`. */
  cleverTapKey: process.env.EXPO_PUBLIC_CLEVERTAP_KEY || '',
  firebaseKey: process.env.EXPO_PUBLIC_FIREBASE_KEY || '',
  branchKey: process.env.EXPO_PUBLIC_BRANCH_KEY || '',

  bugsnagKey: process.env.EXPO_PUBLIC_BUGSNAG_KEY || '',

  /** Sign requests when the remote configuration holds no salt; the service keeps its own copy. */
  otpSalt: process.env.EXPO_PUBLIC_OTP_SALT || '0123456789',
  geohashSalt: process.env.EXPO_PUBLIC_GEOHASH_SALT || 'demo012345',
  /** Signs the debug log of a guest. */
  fallbackPhone: process.env.EXPO_PUBLIC_FALLBACK_PHONE || '9000000000',

  androidApplicationId: process.env.EXPO_PUBLIC_ANDROID_APPLICATION_ID || 'com.kelvo.app',
  iosStoreId: process.env.EXPO_PUBLIC_IOS_STORE_ID || '0000000000',
  /** A file name in the content host's folder "static/lotties/". */
  membershipAnimation: process.env.EXPO_PUBLIC_MEMBERSHIP_ANIMATION || 'membership.json',

  testMode: process.env.EXPO_PUBLIC_TEST_MODE === '1',
  /** What a tester can choose in place of the API root, and the domain below which a typed name is looked for. */
  testApiRoots: {
    stage1: process.env.EXPO_PUBLIC_API_ROOT_STAGE1 || apiRoot,
    stage2: process.env.EXPO_PUBLIC_API_ROOT_STAGE2 || apiRoot,
    stage3: process.env.EXPO_PUBLIC_API_ROOT_STAGE3 || apiRoot,
    stage5: process.env.EXPO_PUBLIC_API_ROOT_STAGE5 || apiRoot,
    qa1: process.env.EXPO_PUBLIC_API_ROOT_QA1 || apiRoot,
    preProd2: process.env.EXPO_PUBLIC_API_ROOT_PREPROD2 || apiRoot,
  },
  testDomain: process.env.EXPO_PUBLIC_TEST_DOMAIN || 'kelvo.test',
};
