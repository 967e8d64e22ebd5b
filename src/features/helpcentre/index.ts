export { nextHelpStep } from './eligibility';
