// Imported by a test before everything else: no operation asks the service, each answers as the test tells it to.
import { vi } from 'vitest';
import { loadOperations } from '@/store/RequestWorkers';

vi.mock('@/core/api/cart');
vi.mock('@/core/api/config');
vi.mock('@/core/api/feed');
vi.mock('@/core/api/helpCentre');
vi.mock('@/core/api/home');
vi.mock('@/core/api/location');
vi.mock('@/core/api/membership');
vi.mock('@/core/api/orders');
vi.mock('@/core/api/products');
vi.mock('@/core/api/referral');
vi.mock('@/core/api/signIn');
vi.mock('@/core/api/subscriptions');
vi.mock('@/core/api/wallet');

await loadOperations();
