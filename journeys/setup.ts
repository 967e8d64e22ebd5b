import { buildWhenNeeded } from '../scripts/build.ts';

/** Journeys play the code as it is, not the last build of it. */
export default (): Promise<void> => buildWhenNeeded();
