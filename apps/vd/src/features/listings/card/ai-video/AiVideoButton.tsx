import { lazyScreen } from '@core/navigation';
import { IconDeskora } from '@vd/kit/icon-font';
import { useLocalize } from '@vd/shell/locale';
import { isAIGenVideoFeatureExplored, setAIGenVideoFeatureExplored } from '@vd/state/storage';
import { useEffect, useState } from 'react';
import type { ManagedListing } from '../../model';
import { AnimatedButton } from './AnimatedButton';

/** Comes with a video player, which the list can do without. */
const AiVideoPanel = lazyScreen(async () => (await import('./AiVideoPanel')).AiVideoPanel);

/** The version of the feature that the agent has seen. */
const version = 1;

const VideoIcon = () => <IconDeskora name={IconDeskora.icons.Video} size={18} />;

/** Opens the video that was made of a listing. It shines until the agent has opened one. */
export function AiVideoButton({ listing }: { listing: ManagedListing }) {
  const { formatMessage } = useLocalize();
  const [isNew, setNew] = useState(false);
  const [isOpen, setOpen] = useState(false);

  useEffect(() => {
    isAIGenVideoFeatureExplored(version).then((isExplored) => setNew(!isExplored));
  }, []);

  const open = () => {
    setAIGenVideoFeatureExplored(version);
    setNew(false);
    setOpen(true);
  };

  return (
    <>
      <AnimatedButton
        title={formatMessage({ id: 'aivideo.title' })}
        IconComponent={VideoIcon}
        showAnimation={isNew}
        onPress={open}
      />
      {isOpen && <AiVideoPanel listing={listing} onClose={() => setOpen(false)} />}
    </>
  );
}
