export { getLabelColor, type LabelColor, type LabelKind } from './getLabelColor';
export { Label, type LabelProps } from './Label';
