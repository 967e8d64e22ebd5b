import { buildWhenNeeded } from './build.ts';
import { serve } from './serve.ts';

await buildWhenNeeded();
await serve();
