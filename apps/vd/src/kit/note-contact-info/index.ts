export { NoteContactInfo } from './NoteContactInfo';
