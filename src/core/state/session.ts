// What is known for as long as the process lives. Any floor may write it, and nothing is drawn again for it: that takes
// the store, or `watched`.
import type { UserTokenResult } from '../records/session';

/** A parsed animation file. */
export type Animation = Record<string, unknown>;

/** Which splash the next start shows. */
export interface SplashConfig {
  splash_type?: number | null;
  default_splash_type?: number | null;
  splash_image_count?: number;
  splash_video_count?: number;
  splash_lottie_count?: number;
  splash_image_file?: string;
  splash_video_file?: string;
  splash_lottie_file?: string;
}

/** What the debug log records, and when it is sent. */
export interface LoggingKeys {
  tag?: string;
  app_version?: string[];
  api_set?: string[];
  globally_enabled?: boolean;
  user_id?: (string | number)[];
  /** In units of 1000 bytes. */
  max_file_size?: number;
  delete_file?: boolean;
}

interface Session {
  /** API calls are written to the debug log, as far as `logData` asks for them. */
  canWriteLog: boolean;
  logData: LoggingKeys | null;
  /** "1" from the upload that follows a crash until the log has arrived. */
  hasCrash: '0' | '1';
  userTokenData: UserTokenResult | null;
  loginToHomeNav: { isGuest: boolean; isFromLogin: boolean };
  /** The `prod_id`s that this run has reported as recent searches. */
  recentSearchArr: number[];
  /** When the current round of flash-deal impressions began, in ms. */
  time: number | null;
  isVideoFinished: boolean;
  splash_config_val: SplashConfig | null;
  uspHeaderLottieJsonData: Animation | null;
  drawerLottie: { referLottie: Animation | null; membershipLottie: Animation | null };
}

export const session: Session = {
  canWriteLog: false,
  logData: null,
  hasCrash: '0',
  userTokenData: null,
  loginToHomeNav: { isGuest: false, isFromLogin: false },
  recentSearchArr: [],
  time: null,
  isVideoFinished: false,
  splash_config_val: null,
  uspHeaderLottieJsonData: null,
  drawerLottie: { referLottie: null, membershipLottie: null },
};

export function setHashCrash(): void {
  session.hasCrash = '0';
}
