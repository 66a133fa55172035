export { type Labels, LabelsProvider, useLabels } from './LabelsProvider';
