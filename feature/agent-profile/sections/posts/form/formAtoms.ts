import { agentAtom } from '@core/usecase';
import { atom } from 'jotai';
import type { LinkPreviewData } from '../../../media/buildPostUploadParams';

export const TITLE_MAX_LENGTH = 50;
export const DESCRIPTION_MAX_LENGTH = 300;

const emptyForm = { title: '', description: '' };

export const postFormAtom = agentAtom(emptyForm);

const fieldAtom = (field: keyof typeof emptyForm) =>
  atom(
    (get) => get(postFormAtom)[field],
    (get, set, text: string) => set(postFormAtom, { ...get(postFormAtom), [field]: text }),
  );
export const postTitleAtom = fieldAtom('title');
export const postDescriptionAtom = fieldAtom('description');

export const titleLengthAtom = atom((get) => get(postTitleAtom).length);
export const descriptionLengthAtom = atom((get) => get(postDescriptionAtom).length);

export const isPreviewModeAtom = agentAtom(false);
export const previewDataAtom = agentAtom<LinkPreviewData | null>(null);

/** Shows a preview, whose texts take the place of typed ones. */
export const setPreviewDataAtom = atom(null, (_, set, preview: LinkPreviewData) => {
  set(previewDataAtom, preview);
  set(postFormAtom, { title: preview.title, description: preview.description });
  set(isPreviewModeAtom, true);
});

export const clearPreviewAtom = atom(null, (_, set) => {
  set(isPreviewModeAtom, false);
  set(previewDataAtom, null);
});

export const resetPostFormAtom = atom(null, (_, set) => {
  set(postFormAtom, emptyForm);
  set(clearPreviewAtom);
});
