export interface ServiceOptions {
  /** 0 takes a free one. */
  port: number;
  /** The folder with the web build. */
  app: string;
  /** Offers the control side for journeys, outside the API root. */
  control?: boolean;
}

export interface Service {
  /** "http://127.0.0.1:8080" */
  address: string;
  /** What the terminal shows: the address, and whom to sign in as. */
  welcome: string;
  close(): Promise<void>;
}

export async function startService(_options: ServiceOptions): Promise<Service> {
  throw new Error('The local service is not there yet.');
}
