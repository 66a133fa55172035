import { Application } from '@orl/base/application/Application';
import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { Endpoint, useDev } from '@orl/base/dev/useDev';
import { useCallback, useEffect, useState } from 'react';

/** Labels by which automated tests find the controls, in builds of the team alone. */
export function useTestUtils() {
  const { endpoint } = useDev();
  const isInternalBuild = Application.isInternal && endpoint !== Endpoint.prod;
  const [isUiAutomationEnable, setUiAutomationEnable] = useState(false);

  useEffect(() => {
    if (!isInternalBuild) return;
    StringifyAsyncStorage.getItem(StringifyAsyncStorage.KEY.isAutomationTest).then(
      (isMarked) => setUiAutomationEnable(isMarked === true),
      () => {},
    );
  }, [isInternalBuild]);

  const labelOf = useCallback(
    (id: string) => (isInternalBuild && id ? `test-${id}` : undefined),
    [isInternalBuild],
  );
  const injectTestId = useCallback(
    (id: string) => {
      const accessibilityLabel = labelOf(id);
      return accessibilityLabel ? { accessible: true, accessibilityLabel } : undefined;
    },
    [labelOf],
  );
  const injectTabBarViewId = useCallback(
    (id: string) => {
      const label = labelOf(id);
      return label ? { tabBarTestID: label, tabBarAccessibilityLabel: label } : undefined;
    },
    [labelOf],
  );

  return { isInternalBuild, isUiAutomationEnable, injectTestId, injectTabBarViewId };
}
