import { KelpioNavigator, type KelpioNavigatorProps } from '@feature/kelpio/src/KelpioNavigator';
import { useUser } from '../providers';
import { usePackageType } from './usePackageType';

/** The transaction data, which want to know who asks. */
export function OrlKelpioNavigator(route: Pick<KelpioNavigatorProps, 'route'>) {
  const { user } = useUser();
  const packageType = usePackageType();
  if (packageType === undefined) return null;
  return <KelpioNavigator {...route} agentId={user?.id} packageType={packageType} />;
}
