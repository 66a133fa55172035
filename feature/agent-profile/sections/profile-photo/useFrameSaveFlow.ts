/*
 * Holds the chosen frame and saves it in two steps: first the framed picture is uploaded, then the
 * profile's record of the frame is updated. A failed upload ends the save before the record is
 * touched.
 */
import { useAtomValue, useSetAtom } from 'jotai';
import { useState } from 'react';
import { useSaving } from '../../kit/useSaving';
import { FrameType } from './FrameType';
import { framedPictureOf } from './framing/framedPictureOf';
import { useGenerateFramedImage, useTeal } from './framing/useGenerateFramedImage';
import { updatePhotoActionAtom } from './photoAtoms';
import { agentFrameTypeAtom } from './profileDetailsAtoms';
import { useUploadPicture } from './useUploadPicture';

/** Lets the agent choose a frame, and saves the photo with it. */
export function useFrameSaveFlow(imageUri: string | undefined, onComplete: () => void) {
  // The stored frame is just the starting value; later changes of the profile do not move the
  // choice.
  const [frameType, setFrameType] = useState<FrameType>(useAtomValue(agentFrameTypeAtom));
  const { generate } = useGenerateFramedImage(imageUri, frameType);
  const frameColor = useTeal();
  const upload = useUploadPicture();
  const updatePhoto = useSetAtom(updatePhotoActionAtom);
  const finish = useSaving();

  /** The picture shows the frame; the record says which one it is. */
  const save = async () => {
    // Passed on unawaited, so that a failure to make the picture becomes a failed result inside
    // upload.
    const picture = generate().then((generated) => framedPictureOf(generated, frameType));
    const uploaded = await upload(picture);
    if (uploaded?.status !== 'success') return uploaded;
    // Teal sets a colour and an empty text, call now the reverse, and no frame empties both.
    // agentFrameTypeAtom reads the frame back from these two fields.
    return updatePhoto({
      frameColor: frameType === FrameType.Teal ? frameColor : '',
      frameText: frameType === FrameType.CallNow ? 'CALL NOW' : '',
    });
  };

  const handleApply = async () => {
    if (await finish(save())) onComplete();
  };
  return { frameType, setFrameType, handleApply };
}
