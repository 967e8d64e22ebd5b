import { buildWhenNeeded } from './build.ts';
import { choosePort } from './port.ts';
import { serve } from './serve.ts';

const port = await choosePort();
await buildWhenNeeded();
await serve(port);
