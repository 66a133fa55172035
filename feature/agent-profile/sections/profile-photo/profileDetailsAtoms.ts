/*
 * Derives from the loaded profile what the photo screens show: the details, the frame and the
 * photo without it. While there is no profile, the details are undefined and the frame is the
 * default one.
 */
import { atom } from 'jotai';
import { agentProfileAtom } from '../../state/profileAtoms';
import { FrameType } from './FrameType';
import { isDefaultAvatar } from './framing/avatar';

export const profileDetailsAtom = atom((get) => {
  const profile = get(agentProfileAtom);
  const stored = profile?.profileImage?.[0];
  // The default avatar counts as no photo, so neither profileImage nor profileImageUrl is set for
  // it.
  const profileImage = stored && !isDefaultAvatar(stored.mediaUrl) ? stored : undefined;
  return {
    firstName: profile?.firstName,
    lastName: profile?.lastName,
    jobTitle: profile?.jobTitleWasUndefined ? undefined : profile?.jobTitle,
    agencyName: profile?.agencyName,
    profileImageUrl: profileImage?.mediaUrl,
    profileImage,
    isVerified: profile?.isVerified,
    agencyLogoUrl: profile?.agencyLogoUrl,
    awardTitle: profile?.agentAwards?.[0]?.title,
    agentLicenceId: profile?.agentLicenceId,
    agencyLicenceId: profile?.agencyLicenceId,
    shouldShowProfilePhotoEdit: profile?.shouldShowProfilePhotoEdit,
  };
});

export const agentFrameTypeAtom = atom((get) => {
  const { frameText, frameColor } = get(agentProfileAtom) ?? {};
  // The text is looked at first, so a profile with both a text and a colour has the call-now
  // frame.
  if (frameText) return FrameType.CallNow;
  return frameColor ? FrameType.Teal : FrameType.Default;
});

/** The photo without its frame, which is drawn into the picture that is shown. */
export const unframedPhotoUrlAtom = atom((get) => {
  const { profileImage } = get(profileDetailsAtom);
  const isFramed = get(agentFrameTypeAtom) !== FrameType.Default;
  // A framed photo without a stored original falls back to the picture that is shown.
  return (isFramed && profileImage?.originalFileUrl) || profileImage?.mediaUrl;
});
