export { type HelpStep, nextHelpStep } from './eligibility';
