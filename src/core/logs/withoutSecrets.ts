/**
 * What signs a customer in or pays for them, however its name is written: any token, the sign-in code, and what a
 * gateway signs a payment with.
 */
const NAME = '(?:[a-z_-]*token|authorization|otp(?:[_-]?salt)?|(?:trans|checksum|[a-z_]*details)_?hash)';
const SECRET = new RegExp(`^${NAME}$`, 'i');

/**
 * One of them in quotes, also where a text of JSON is itself a value in JSON; or in an address, before its value. What an
 * engine says of a record that isn't there ("reading 'access_token'") only names it.
 */
const SECRET_IN_TEXT = new RegExp(String.raw`["']${NAME}\\*["'](?! of |\))|(?:^|[^a-z_-])${NAME}=`, 'i');

/** A copy for logs and records: secrets are left out, at any depth. */
export function withoutSecrets(value: unknown): unknown {
  if (typeof value === 'string') return SECRET_IN_TEXT.test(value) ? undefined : value;
  if (Array.isArray(value)) return value.map(withoutSecrets);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([key]) => !SECRET.test(key))
      .map(([key, inner]) => [key, withoutSecrets(inner)]),
  );
}
