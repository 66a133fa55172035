import { links } from '@platform/links';
import { messaging } from '@platform/messaging';
import { NOOP } from '@vd/base/constants/defaults';
import { useEffect, useState } from 'react';

/** The link that started the app, in itself or in a notification; of two the later answer counts. */
export function useLaunchLink() {
  const [link, setLink] = useState<{ url: string } | null>(null);
  useEffect(() => {
    const take = (url?: string | null) => {
      if (url) setLink({ url });
    };
    links.initial().then(take, NOOP);
    messaging.initialPush().then((push) => take(push?.url), NOOP);
  }, []);
  return link;
}
