export { Feedback } from './Feedback'
export { PulseAnimation } from './PulseAnimation'
