// Where a product comes from. Not offered by `@/features/product` itself, which the first screen loads.
export { Popup } from './Popup';
export { TraceSteps } from './TraceSteps';
export { useTraceability } from './useTraceability';
