import type { ComponentType } from 'react';
import { NotBuiltScreen } from '../navigation/NotBuiltScreen';
import { useUser } from '../providers';
import { usePackageType } from './usePackageType';

const KelpioNavigator: ComponentType<{ agentId?: string; packageType: string }> = NotBuiltScreen;

/** The transaction data, which want to know who asks. */
export function OrlKelpioNavigator(route: object) {
  const { user } = useUser();
  const packageType = usePackageType();
  if (packageType === undefined) return null;
  return <KelpioNavigator {...route} agentId={user?.id} packageType={packageType} />;
}
