import type { Person } from './people.ts';

/** A person with an account. */
export interface Customer extends Person {
  id: number;
}
