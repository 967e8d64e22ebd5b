// Which splash the next start shows: a picture or a video, each for a number of starts.
import { type SplashConfig, session } from '@/core/state/session';
import { UtilityManager } from '@/platform/utilityManager';
import { ActionCreators } from '@/store';
import type { HomeVisit } from '../HomeVisit';

const PICTURE = 0;
const VIDEO = 1;

/** How often each was chosen since its file last changed. */
interface Shown {
  imageCount: number;
  videoCount: number;
}

export function splashFor(config: SplashConfig | null, { imageCount, videoCount }: Shown) {
  const splash_type = config?.splash_type ?? VIDEO;
  const default_splash_type = config?.default_splash_type ?? VIDEO;
  const { image, video } = filesOf(config);
  if (splash_type === PICTURE && imageCount < (config?.splash_image_count || 10)) {
    return { splashType: PICTURE, resource_name: image, default_type: default_splash_type };
  }
  if (splash_type === VIDEO && videoCount < (config?.splash_video_count || 10)) {
    return { splashType: VIDEO, resource_name: video, default_type: default_splash_type };
  }
  const splashType = default_splash_type > VIDEO ? PICTURE : default_splash_type;
  return { splashType, resource_name: '', default_type: default_splash_type };
}

export function chooseSplash({ store }: HomeVisit): void {
  const config = session.splash_config_val;
  const { image, video } = filesOf(config);
  const { splashImageFile, splashVideoFile } = store.getState().appReducer;
  if (splashVideoFile !== video) {
    store.dispatch(ActionCreators.setVideoFile(video));
    store.dispatch(ActionCreators.resetVideoCount());
  }
  if (splashImageFile !== image) {
    store.dispatch(ActionCreators.setImageFile(image));
    store.dispatch(ActionCreators.resetImageCount());
  }

  const splash = splashFor(config, store.getState().appReducer);
  if (splash.resource_name) {
    const count = splash.splashType === PICTURE ? ActionCreators.setImageCount : ActionCreators.setVideoCount;
    store.dispatch(count());
  }
  store.dispatch(ActionCreators.setLoginType(splash.splashType));
  UtilityManager.setSplashType(JSON.stringify(splash));
}

function filesOf(config: SplashConfig | null) {
  return {
    image: config?.splash_image_file || 'splash_bg_bright',
    video: config?.splash_video_file || 'splash_video_3',
  };
}
