// The service chooses between two map providers. Screens, search and lookups are the same for both; these rows are all
// that differs.
import type { NearbyPlace } from '@/core/records/address';
import type { RemoteConstants } from '@/core/records/config';
import type { MapSociety } from '@/platform/mapNames';
import type { RootState } from '@/store';

export interface Provider {
  route: 'GoogleMapComponent' | 'MapMyIndiaComponent';
  isMmi: boolean;
  /** Whether the service's memory of addresses is asked, and told. */
  cache: (config: RemoteConstants['geohashConfig']) => { reads: boolean; saves: boolean };
  /** Milliseconds that the service may take to tell the societies, unless the remote configuration says otherwise. */
  societyLimit: number;
  /** What the map shows at first, from its upper edge to the lower one; without a value, what it showed last. */
  firstSpan: (constants: RemoteConstants) => number | undefined;
  /** What it shows of a society, by its `zoom_level`; without a value it stays as it is. */
  societySpan: (zoom?: number) => number | undefined;
  /** The same around the phone. */
  phoneSpan?: number;
  outline: (society: NearbyPlace) => MapSociety['outline'];
}

/** Degrees of latitude: the streets around a house. */
export const STREETS = 0.01422;

/** The second provider counts levels, and gets them in thousandths. One level more shows half as much. */
const spanOfLevel = (level: number) => STREETS * 2 ** (14.22 - Math.min(Math.max(level, 4), 18));
const spanOfThousandths = (zoom?: number) => (zoom ? spanOfLevel(zoom * 1000) : undefined);

const google: Provider = {
  route: 'GoogleMapComponent',
  isMmi: false,
  cache: (config = { isGeoHashEnabled: true, savingEnabled: true }) => ({
    reads: config.isGeoHashEnabled === true,
    saves: config.savingEnabled === true,
  }),
  societyLimit: 1000,
  firstSpan: ({ zoom_level }) => zoom_level || STREETS,
  societySpan: (zoom) => zoom || undefined,
  outline: ({ geometry }) => geometry?.coordinates ?? [],
};

const mapmyIndia: Provider = {
  route: 'MapMyIndiaComponent',
  isMmi: true,
  // Its switches were never read.
  cache: () => ({ reads: true, saves: true }),
  societyLimit: 5000,
  firstSpan: ({ commonConstant }) => spanOfThousandths(commonConstant?.zoom_level),
  societySpan: spanOfThousandths,
  phoneSpan: spanOfLevel(14),
  outline: ({ polygon }) =>
    polygon?.features[0]?.geometry.coordinates[0]?.map(([longitude, latitude]) => ({
      latitude,
      longitude,
    })) ?? [],
};

export function providerOf({ appReducer }: RootState): Provider {
  return appReducer.drawerData?.header_data?.is_mmi_enabled ? mapmyIndia : google;
}
