import type { Step } from '../../flow/steps'
import { Preview } from './Preview'

export const previewStep: Step = { screen: 'Preview', title: 'preview', component: Preview }
