import { crashReporter } from '@platform/crash-reports';
import { updateBundle } from '@platform/updates';
import { useEffect, useState } from 'react';

/** Looks for an update once; tells whether one is being downloaded. */
export function useBundleUpdate() {
  const [isUpdating, setUpdating] = useState(false);
  useEffect(() => {
    updateBundle(() => setUpdating(true))
      .catch((error) => crashReporter.captureException(error))
      .finally(() => setUpdating(false));
  }, []);
  return isUpdating;
}
