// Everything that can be asked of the service, also what no screen asks today. An operation resolves to an
// `ApiResponse`, also when it went wrong. A screen imports one from its own file, and so brings no others along.
export * from './cart';
export * from './config';
export * from './feed';
export * from './helpCentre';
export * from './home';
export * from './location';
export * from './membership';
export * from './orders';
export * from './products';
export * from './referral';
export * from './signIn';
export * from './subscriptions';
export * from './wallet';
