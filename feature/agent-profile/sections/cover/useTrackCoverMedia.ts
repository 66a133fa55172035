import { useProfileTracker } from '../../useProfileTracker';

/** Reports which of the cover's options the agent takes. */
export function useTrackCoverMedia() {
  const track = useProfileTracker();
  return (action: string, button?: string) => track(action, button ? { button } : undefined);
}

export const coverOptionEvent = 'click_update_background_media_option';
