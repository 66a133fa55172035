export { fileField as photoField } from '@platform/uploads';
