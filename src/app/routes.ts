import type { Routes } from '@/core/navigation';

export const appRoutes: Routes<'ConfigPickerScreen' | 'WebviewComponent' | 'ViewStoryComponent'> = {
  ConfigPickerScreen: {
    load: async () => (await import('./testers/ConfigPickerScreen')).ConfigPickerScreen,
    reloadsToHome: true,
  },
  WebviewComponent: {
    load: async () => (await import('./pages/WebviewComponent')).WebviewComponent,
    getId: (params) => params.youtubeLink,
    reloadsToHome: true,
  },
  ViewStoryComponent: {
    load: async () => (await import('./pages/ViewStoryComponent')).ViewStoryComponent,
    getId: (params) => params.videoId,
    reloadsToHome: true,
  },
};
