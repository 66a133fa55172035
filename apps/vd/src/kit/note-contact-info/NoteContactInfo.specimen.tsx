import { NoteContactInfo } from '.';

export const PostalCode = () => <NoteContactInfo />;
