import { sha256AtOnce } from './digestAtOnce';

export async function sha256(text: string): Promise<string> {
  return sha256AtOnce(text);
}
