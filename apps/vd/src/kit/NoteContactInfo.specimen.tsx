import { NoteContactInfo } from '@vd/kit/NoteContactInfo';

export const PostalCode = () => <NoteContactInfo />;
