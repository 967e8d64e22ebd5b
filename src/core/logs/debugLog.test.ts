import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sha256 } from '@/platform/digest';
import { settings } from '../config/settings';
import { session } from '../state/session';
import { UserDataHolder } from '../UserDataHolder';
import { checkSize, deleteFile, LOG_FILE, readData, uploadLogFile, writeLogsNew } from './debugLog';
import { checkLoggingCondition } from './debugLogAtStart';

const network = vi.fn<typeof fetch>();
const user = {
  user_id: 7,
  name: 'Asha',
  phone: ['9000000001'],
  zone_polygon_id: 101,
  access_token: 'secret',
};

beforeEach(() => {
  vi.stubGlobal('fetch', network);
  network.mockImplementation(async () => new Response());
  UserDataHolder.userData = { uuId: 'install' };
  Object.assign(session, { userTokenData: null, hasCrash: '0', canWriteLog: false, logData: null });
});

afterEach(async () => {
  vi.unstubAllGlobals();
  network.mockReset();
  await deleteFile(LOG_FILE);
});

const entries = async () => JSON.parse(`[${await readData()}]`);
const form = () => network.mock.lastCall![1]!.body as FormData;

test('a log begins with who wrote it, and keeps the order of its entries', async () => {
  session.userTokenData = user;
  writeLogsNew({ opened: 'Home' });
  await readData();
  session.userTokenData = null;
  writeLogsNew({ opened: 'Cart' });
  const { access_token, ...known } = user;
  expect(await entries()).toEqual([
    { ...known, uuId: 'install', time_stamp: expect.any(Number) },
    { opened: 'Home' },
    { opened: 'Cart' },
  ]);
});

test.each([
  [
    { url: { result: { data: [{ Access_Token: 's3cret', id: 1 }] } } },
    { url: { result: { data: [{ id: 1 }] } } },
  ],
  [{ body: '{"phone":"9","otp":"s3cret"}', id: 1 }, { id: 1 }],
  [{ page: '<input name="txnToken" value="s3cret">', id: 1 }, { id: 1 }],
  [{ url: 'https://pay.test/?trans_hash=s3cret', id: 1 }, { id: 1 }],
  [{ cutOff: '{"data":{"payment_related_details_hash":"s3cr', id: 1 }, { id: 1 }],
  // Nothing tells which part of these is the secret, so the whole entry stays out.
  [{ fields: [{ name: 'otp', value: 's3cret' }] }, undefined],
  [{ 'https://x.test/?access_token=s3cret': 1 }, undefined],
])('of %j the log holds %j', async (entry, kept) => {
  writeLogsNew({ begins: true });
  writeLogsNew(entry);
  expect((await entries())[2]).toEqual(kept);
  expect(await readData()).not.toContain('s3cr');
});

test('an upload is signed for its customer, and begins a new log', async () => {
  session.userTokenData = user;
  session.hasCrash = '1';
  await uploadLogFile({ last: true });

  const [[name, file], ...fields] = [...form().entries()] as [[string, Blob], ...[string, string][]];
  const { time_stamp, otp_salt, ...others } = Object.fromEntries(fields);
  expect(network.mock.lastCall![0]).toBe(settings.logUpload);
  expect(name).toMatch(/^7\d{13}$/);
  expect(await file.text()).toMatch(/^\{.*"user_id":7.*\},\{"last":true\}$/);
  expect(otp_salt).toBe(`"${await sha256(`${time_stamp}_${settings.otpSalt}_9000000001`)}"`);
  expect(others).toEqual({ phone: '9000000001', user_id: '7', hasCrash: '1' });
  expect([await readData(), session.hasCrash]).toEqual([null, '0']);
});

test('a guest’s log that nobody takes is dropped all the same', async () => {
  session.hasCrash = '1';
  network.mockImplementation(async () => new Response('', { status: 500 }));
  await uploadLogFile();
  expect(form().get('phone')).toBe(settings.fallbackPhone);
  expect(form().get('user_id')).toBe('1233');
  expect([...form().keys()][0]).toMatch(/^install\d{13}$/);
  expect([await readData(), session.hasCrash]).toEqual([null, '1']);
});

test.each([
  // rules                       bytes      crashed  sent
  [{ max_file_size: 1000 }, 1_000_500, false, true],
  [{ max_file_size: 1000 }, 1_000_000, false, false],
  [{ max_file_size: 1000, delete_file: true }, 900, false, true],
  [{ max_file_size: 1000 }, 900, true, true],
  [null, 1_000_500, false, false],
])(
  'with the rules %j, a log of %i bytes and a crash: %s, the start sends it: %s',
  async (rules, bytes, crashed, sent) => {
    writeLogsNew({});
    const begun = (await readData())!.length + ',{"text":""}'.length;
    writeLogsNew({ text: 'x'.repeat(bytes - begun) });
    await checkSize();

    const forget = vi.fn();
    const record = crashed && { hasCrash: true };
    checkLoggingCondition({ logging_keys: rules ? JSON.stringify(rules) : undefined }, { record, forget });
    await vi.waitFor(async () => expect(await readData()).toEqual(sent ? null : expect.any(String)));
    expect(network).toHaveBeenCalledTimes(Number(sent));
    expect(forget).toHaveBeenCalledTimes(Number(crashed));
  },
);

test.each([
  [{ globally_enabled: true }, true],
  [{ globally_enabled: true, app_version: ['0.0.1'] }, false],
  [{ user_id: ['7'] }, true],
  [{ user_id: [8] }, false],
])('%j: calls of user 7 are noted: %s', (rules, noted) => {
  session.userTokenData = user;
  checkLoggingCondition({ logging_keys: JSON.stringify(rules) }, { record: false, forget: () => {} });
  expect(session.canWriteLog).toBe(noted);
});
