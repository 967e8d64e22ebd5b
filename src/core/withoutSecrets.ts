const SECRETS = ['access_token', 'access-token', 'accessToken', 'otp', 'otp_salt', 'txnToken', 'trans_hash'];

/** One of them as a key in JSON text, also where that text is itself a value in JSON text. */
const SECRET_IN_TEXT = new RegExp(`\\\\*"(${SECRETS.join('|')})\\\\*"\\s*:`);

/** A copy for logs and records: what signs a customer in or pays for them is left out, at any depth. */
export function withoutSecrets(value: unknown): unknown {
  if (typeof value === 'string') return SECRET_IN_TEXT.test(value) ? undefined : value;
  if (Array.isArray(value)) return value.map(withoutSecrets);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([key]) => !SECRETS.includes(key))
      .map(([key, inner]) => [key, withoutSecrets(inner)]),
  );
}
