export const PostTypes = { Photo: 'photo', Document: 'document', Link: 'link' } as const;

export type PostType = (typeof PostTypes)[keyof typeof PostTypes];
