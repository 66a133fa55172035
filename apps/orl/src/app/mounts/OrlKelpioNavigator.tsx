import { KelpioNavigator, type KelpioNavigatorProps } from '@feature/kelpio/src/KelpioNavigator';
import { usePackageType } from '@orl/domain/session/usePackageType';
import { useUser } from '@orl/domain/session/useUser';

/** The transaction data, which want to know who asks. */
export function OrlKelpioNavigator(route: Pick<KelpioNavigatorProps, 'route'>) {
  const { user } = useUser();
  const packageType = usePackageType();
  if (packageType === undefined) return null;
  return <KelpioNavigator {...route} agentId={user?.id} packageType={packageType} />;
}
