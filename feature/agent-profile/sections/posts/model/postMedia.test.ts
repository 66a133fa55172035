import {
  buildPostUploadParams,
  type PickedFile,
} from '@feature/agent-profile/media/buildPostUploadParams';
import { getMimeType } from '@feature/agent-profile/media/getMimeType';
import { launch, sandbox } from '../../../testing/sandbox';
import { createPostFlowAction } from '../form/createPostFlowAtoms';

const uri = 'file:///picked';
const preview = { title: '', description: '', link: 'https://a.example' };

test.each([
  ['photo', { uri }, null, ['IMAGE', 'APPHO', { uri, name: 'file', type: 'image/jpeg' }]],
  [
    'document',
    { uri },
    null,
    ['DOCU', 'APPDF', { uri, name: 'document.pdf', type: 'application/pdf' }],
  ],
  ['document', { uri, name: 'Plan.PDF' }, null, ['DOCU', 'APPDF', { name: 'Plan.PDF.pdf' }]],
  ['link', undefined, { ...preview, imageUri: '' }, undefined],
  ['link', undefined, null, undefined],
  [
    'link',
    undefined,
    { ...preview, imageUri: uri },
    ['IMAGE', 'APPHO', { uri, name: 'image.jpg', isHttpUrl: true }],
  ],
  [
    'link',
    undefined,
    { ...preview, imageUri: uri, isLocalImage: true, imageMimeType: 'image/png' },
    ['IMAGE', 'APPHO', { type: 'image/png', isHttpUrl: false }],
  ],
] as const)('the upload of a %s from %j and %j', (type, file, shown, expected) => {
  const params = buildPostUploadParams(type, file as PickedFile | undefined, shown, 7, 'Title');

  if (!expected) return expect(params).toBeUndefined();
  const [mediaType, mediaClass, mediaFile] = expected;
  expect(params).toMatchObject({
    ownerId: '',
    statusCode: 'ACT',
    mediaType,
    mediaClass,
    mediaFile,
  });
});

test.each([
  [undefined, 'embed'],
  ['application/pdf', 'embed'],
  ['image/png', 'image'],
  ['video/image', 'video'],
])('a medium of the type %s shows as %s', (type, kind) => {
  expect(getMimeType(type)).toBe(kind);
});

const post = { title: 'Tips', description: '' };
const photo = buildPostUploadParams('photo', { uri, mimeType: 'image/png' }, null, 7, 'Tips');
const onTheWeb = { ...preview, imageUri: 'https://a.example/cover.jpg' };

test('a picture that is on the web already is not uploaded', async () => {
  const { store } = launch();
  const upload = buildPostUploadParams('link', undefined, onTheWeb, 7, 'Tips');

  const outcome = await store.set(createPostFlowAction, { ...post, upload });

  const medium = { mediaUrl: onTheWeb.imageUri, sortOrder: 1, mediaId: 0 };
  expect(outcome).toMatchObject({ data: { data: { featuredMedia: [medium] } } });
  expect(sandbox.requests.map(({ line }) => line).join()).not.toContain('/media/');
});

test('a post whose medium was not uploaded is not created', async () => {
  const { store } = launch();
  sandbox.faults.order({ request: 'POST /media/v0/original', status: 500 });

  const outcome = await store.set(createPostFlowAction, { ...post, upload: photo });

  expect(outcome?.status).toBe('failure');
  expect(sandbox.requests.map(({ line }) => line).join()).not.toContain('/posts');
});
