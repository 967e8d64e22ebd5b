import type { Routes } from '@/core/navigation';

const onItsWay = async () => (await import('@/components/OnItsWay')).OnItsWay;

export const appRoutes: Routes<'ConfigPickerScreen' | 'WebviewComponent' | 'ViewStoryComponent'> = {
  ConfigPickerScreen: {
    load: async () => (await import('./testers/ConfigPickerScreen')).ConfigPickerScreen,
    reloadsToHome: true,
  },
  WebviewComponent: { load: onItsWay, getId: (params) => params.youtubeLink, reloadsToHome: true },
  ViewStoryComponent: { load: onItsWay, getId: (params) => params.videoId, reloadsToHome: true },
};
