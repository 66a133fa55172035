import { fileField } from '@platform/uploads/fileField.web';
import type { FilePart } from './formValue';

export const formValue = ({ uri, ...described }: FilePart) => fileField(uri, described);
