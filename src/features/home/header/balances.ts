/** Whether a wallet has reached its warning level. Without a level it never has. */
export function isLow(balance: number, level: string | number | undefined): boolean {
  return balance <= Number.parseInt(String(level), 10);
}
