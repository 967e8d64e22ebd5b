// Imported by a test before everything else: no operation asks the service, each answers as the test tells it to.
import { vi } from 'vitest';
import { loadOperations } from '@/store/RequestWorkers';

vi.mock('./cart');
vi.mock('./config');
vi.mock('./feed');
vi.mock('./helpCentre');
vi.mock('./location');
vi.mock('./membership');
vi.mock('./orders');
vi.mock('./products');
vi.mock('./referral');
vi.mock('./signIn');
vi.mock('./subscriptions');
vi.mock('./wallet');

await loadOperations();
