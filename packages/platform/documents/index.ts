export { type PickedDocument, pickDocuments } from './pickDocuments';
